import { PromptDialog } from '#/ui/dialogs/PromptDialog';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { CopyDialog } from './CopyDialog';
import type { PedigreeImport } from './usePedigreeImport';

/** What has to be known before a pedigree is filled from elsewhere. */
export function PedigreeImportDialogs({ imports }: { imports: PedigreeImport }) {
  const { linkDialog } = imports;
  return (
    <>
      <CopyDialog copy={imports.copy} />
      <PromptDialog
        {...linkDialog}
        allowsBlank
        autoCapitalize="none"
        keyboardType="url"
        label="Url"
        saveTitle="Import"
        savingTitle="Importing..."
        title="Quillmere Import"
      />
      <BusyOverlay text="Processing..." visible={imports.isReading && !linkDialog.visible} />
    </>
  );
}
