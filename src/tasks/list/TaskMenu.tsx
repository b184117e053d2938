import type { Task } from '#/api/tasks/Task';
import { useAppSelector } from '#/state/store';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';
import { isArchived, isClosed } from '#/tasks/taskFacts';
import { isActionable } from '#/tasks/doing/workOf';
import { taskTitle } from '#/tasks/taskTitle';

type TaskMenuProps = {
  /** Whose menu is open. */
  task: Task | null;
  /** How the host calls turning the done state over. */
  doneWords?: { done: string; undone: string };
  onEdit: (task: Task) => void;
  onPerform: (task: Task) => void;
  onDone: (task: Task) => void;
  /** Left out where a swipe brings a task back from the archive. */
  onUnarchive?: (task: Task) => void;
  onDelete: (task: Task) => void;
  onClose: () => void;
};

const listWords = { done: 'Mark Done', undone: 'Undo Done' };

/** What can be done with one task of the list. */
export function TaskMenu({ task, doneWords = listWords, onClose, ...on }: TaskMenuProps) {
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const canPerform = task && !isClosed(task) && !isArchived(task) && isActionable(task);
  const row = (label: string, icon: string, run: (task: Task) => void, isShown: boolean) => ({
    icon,
    label,
    hidden: !isShown,
    onPress: () => task && run(task),
  });
  return (
    <ActionMenuSheet
      emptyText="You don't have permission to access this features"
      rows={[
        row('Edit', 'pencil-alt', on.onEdit, scheduleEdit),
        row(
          'Do Task',
          GetEventIconAndBackground(task).icon,
          on.onPerform,
          scheduleEdit && Boolean(canPerform),
        ),
        row(
          'Unarchive',
          'archive',
          (archived) => on.onUnarchive?.(archived),
          scheduleEdit && Boolean(on.onUnarchive && task && isArchived(task)),
        ),
        task && isClosed(task)
          ? row(doneWords.undone, 'undo', on.onDone, scheduleEdit)
          : row(doneWords.done, 'check', on.onDone, scheduleEdit),
        row('Delete', 'trash-alt', on.onDelete, scheduleDelete),
      ]}
      subject={task && taskTitle(task)}
      visible={task !== null}
      onClose={onClose}
    />
  );
}
