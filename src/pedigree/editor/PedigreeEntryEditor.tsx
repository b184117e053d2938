import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { PlainPart } from '#/ui/core/PlainPart';

export type PedigreeEntryEditorProps = {
  /** The tree as it is shown; the walk goes through it. */
  tree: PedigreeTree;
  /** The entry that was pressed. */
  pedigree: PedigreeEntry;
  /** The server has accepted this entry, which says its place in the tree by its `level`. */
  onSave: (saved: PedigreeEntry) => void;
  /** Closes the sheet. The host then opens the breeder or litter of the entry whose link was followed. */
  onClose: (linked?: PedigreeEntry) => void;
};

/** Not built yet. */
export function PedigreeEntryEditor(_props: PedigreeEntryEditorProps) {
  return <PlainPart title="PedigreeEntryEditor" />;
}
