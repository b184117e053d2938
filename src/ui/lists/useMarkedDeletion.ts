import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';

type Marked = { id: Id; given_id?: string | null; cage?: string | null };

type MarkedDeletion = {
  remove: (ids: Id[]) => Promise<Answer<Outcome>>;
  /** The question after "Do you want to ". */
  message: string;
  success: string;
  onDeleted: () => void;
};

/** Deletes the marked rows of a list together. Should that fail, they stay marked for another try. */
export function useMarkedDeletion({ remove, message, success, onDeleted }: MarkedDeletion) {
  const { target, ask, deletion } = useConfirmedAction<readonly Marked[], Outcome>({
    run: (rows) => remove(rows.map(({ id }) => id)),
    isAccepted: (data) => Boolean(data?.status),
    onDone() {
      AppAlert.show('Success', success);
      onDeleted();
    },
    onFailed: (answer) => alertRefusal(answer, 'Failed to delete recored.'),
  });
  return {
    ask,
    /** For `DeleteConfirmationModal`. */
    question: {
      ...deletion,
      message,
      deletingTitle: 'Deleted...',
      showName: target?.map(({ given_id, cage }) => ({ name: given_id, cage })),
    },
  };
}
