import type { Id } from '#/api/records';
import { PlainPart } from '#/ui/core/PlainPart';

export type DiedKitsUndoSheetProps = {
  litterId: Id;
  updateLitter: () => void;
  closeModal: () => void;
};

/** Not built yet. */
export function DiedKitsUndoSheet(_props: DiedKitsUndoSheetProps) {
  return <PlainPart title="DiedKitsUndoSheet" />;
}
