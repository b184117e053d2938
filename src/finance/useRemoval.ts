import type { Answer } from '#/core/requests/Answer';
import { ActionType } from '#/core/enums/recordActions';
import { alertRefusal } from '#/core/requests/refusal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';

type Request<Row, Data> = (row: Row) => Promise<Answer<Data>>;

type Removal<Row, Data> = {
  remove: Request<Row, Data>;
  archive: Request<Row, Data>;
  restore: Request<Row, Data>;
  /** What an accepted answer must say besides, such as a true `status`. */
  isAccepted?: (data: Data | null) => boolean;
  onDone: (row: Row, action: ActionType) => void;
  /** The server has refused, and the user knows why. */
  onRefused?: (row: Row) => void;
  /** What the user reads when it gives no reason. */
  refusal?: (action: 'delete' | 'archive') => string;
};

/** Deletes and archives the records of a list, and brings archived ones back, each after a question. */
export function useRemoval<Row extends { name: string }, Data>(steps: Removal<Row, Data>) {
  const { isAccepted, onDone, onRefused, refusal } = steps;
  const requests = { [ActionType.Delete]: steps.remove, [ActionType.Archive]: steps.archive };
  type Action = keyof typeof requests;
  type Asked = { row: Row; action: Action };
  /** Each question also offers the other of the two. */
  const otherThan = (action: Action) =>
    action === ActionType.Delete ? ActionType.Archive : ActionType.Delete;
  const performed = ({ action }: Asked, isOther: boolean) => (isOther ? otherThan(action) : action);

  const leaving = useConfirmedAction<Asked, Data>({
    run: ({ row, action }) => requests[action](row),
    runOther: ({ row, action }) => requests[otherThan(action)](row),
    isAccepted,
    onDone: (target, { isOther }) => onDone(target.row, performed(target, isOther)),
    onFailed(answer, { target, isOther }) {
      if (!answer) return;
      const action = performed(target, isOther) === ActionType.Delete ? 'delete' : 'archive';
      alertRefusal(answer, refusal?.(action));
      onRefused?.(target.row);
    },
  });
  const restoring = useConfirmedAction<Row, Data>({
    run: steps.restore,
    isAccepted,
    onDone: (row) => onDone(row, ActionType.Unarchive),
  });

  const { row, action = ActionType.Delete } = leaving.target ?? {};
  return {
    askToDelete: (about: Row) => leaving.ask({ row: about, action: ActionType.Delete }),
    askToArchive: (about: Row) => leaving.ask({ row: about, action: ActionType.Archive }),
    askToRestore: restoring.ask,
    /** For `ActionConfirmationModal`. */
    leaving: { ...leaving.question, actionType: action, itemName: row?.name },
    /** For `DeleteConfirmationModal`. */
    restoring: {
      ...restoring.deletion,
      message: 'unarchive',
      highlightMessage: restoring.target?.name,
      deleteTitle: 'Unarchive',
      deletingTitle: 'Unarchiving...',
    },
  };
}
