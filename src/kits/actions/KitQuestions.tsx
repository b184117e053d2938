/*
 * Picks the confirmation that fits step.at and passes the user's consent to confirm. Three kinds
 * of dialog share the work: a yes/no question, the confirmation with an extra button, and the one
 * for unarchiving. The labels in step.at are distinct, so at most one of them is visible.
 */
import { ActionType } from '#/core/enums/recordActions';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { kitHosts } from './kitHosts';
import type { KitActions } from './useKitActions';

/** Asks before a kit changes. */
export function KitQuestions({ actions }: { actions: KitActions }) {
  const { step, host, name, confirm, close } = actions;
  // Set while the request runs, and passed to the yes/no dialog alone.
  const isSaving = step?.isSaving ?? false;
  // Changes that need just a sentence and two buttons. Agreeing to 'Died' sends nothing yet:
  // confirm moves the step to 'Cause of Death', which hides this question.
  const plain = [
    { change: 'Undo Sold', text: 'Do you want to unmark sold?' },
    { change: 'Died', text: `Do you want to mark ${name} as dead?` },
    { change: 'Breeder', text: kitHosts[host].isBreeder(name) },
  ] as const;
  // Undefined for any other step, which hides the dialog and makes its yes button do nothing.
  const question = plain.find(({ change }) => change === step?.at);
  // These enum values are compared with menu labels, so both must stay the same strings. A step at
  // 'Cull' gives ActionType.Cull; one at 'Sell' gives undefined and the dialog stays hidden. The
  // extra button offers archiving when the action is a deletion, and deletion for the other three.
  const action = [ActionType.Cull, ActionType.Archive, ActionType.Delete, ActionType.UndoButcher].find(
    (type) => type === step?.at,
  );
  return (
    <>
      <YesNoDialog
        isBusy={isSaving}
        question={question?.text ?? ''}
        subject={question?.change === 'Undo Sold' ? name : undefined}
        title="Confirmation"
        visible={question !== undefined}
        onNo={close}
        onYes={() => question && confirm(question.change)}
      />
      <ActionConfirmationModal
        actionType={action ?? ActionType.None}
        itemName={action === ActionType.UndoButcher ? 'this kit' : name}
        subject={action === ActionType.UndoButcher ? name : undefined}
        visible={action !== undefined}
        onOtherActionPress={() =>
          confirm(action === ActionType.Delete ? ActionType.Archive : ActionType.Delete)
        }
        onRequestClose={close}
        onYesPress={() => action && confirm(action)}
      />
      <DeleteConfirmationModal
        deleteTitle="Unarchive"
        deletingTitle="Unarchiving..."
        highlightMessage={name}
        message="unarchive"
        visible={step?.at === 'UnArchive'}
        onCancel={close}
        onDelete={() => confirm('UnArchive')}
      />
    </>
  );
}
