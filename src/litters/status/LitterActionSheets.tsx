import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { LitterFormSheet } from './LitterFormSheet';
import { LitterMenu } from './LitterMenu';
import type { useLitterActions } from './useLitterActions';

/** The menu of a litter with the forms and questions behind it. */
export function LitterActionSheets({ actions }: { actions: ReturnType<typeof useLitterActions> }) {
  return (
    <>
      <LitterMenu {...actions.menu} />
      <LitterFormSheet {...actions.form} />
      <ActionConfirmationModal {...actions.status.question} />
      <DeleteConfirmationModal {...actions.status.unarchiving} />
    </>
  );
}
