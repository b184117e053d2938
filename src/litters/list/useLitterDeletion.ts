import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { alertRefusal } from '#/core/requests/refusal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';

/** Deletes the marked litters together. Should that fail, they stay marked for another try. */
export function useLitterDeletion(onDeleted: () => void) {
  const { target, ask, deletion } = useConfirmedAction<readonly Litter[], Outcome>({
    run: (litters) => LitterService.deleteMultipleLitter({ litters: litters.map(({ id }) => id) }),
    isAccepted: (data) => Boolean(data?.status),
    onDone() {
      AppAlert.show('Success', 'Litters deleted successfully');
      onDeleted();
    },
    onFailed: (answer) => alertRefusal(answer, 'Failed to delete recored.'),
  });
  return {
    ask,
    /** For `DeleteConfirmationModal`. */
    question: {
      ...deletion,
      message: 'Deleted the following litters?',
      deletingTitle: 'Deleted...',
      showName: target?.map(({ given_id, cage }) => ({ name: given_id, cage })),
    },
  };
}
