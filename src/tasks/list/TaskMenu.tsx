import type { Task } from '#/api/tasks/Task';
import { useAppSelector } from '#/state/store';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';
import { dialogOf, isArchived, isClosed } from '../taskWork';

type TaskMenuProps = {
  /** Whose menu is open. */
  task: Task | null;
  onEdit: (task: Task) => void;
  onPerform: (task: Task) => void;
  onDone: (task: Task) => void;
  onDelete: (task: Task) => void;
  onClose: () => void;
};

/** What can be done with one task of the list. */
export function TaskMenu({ task, onClose, ...on }: TaskMenuProps) {
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const canPerform = task && !isClosed(task) && !isArchived(task) && dialogOf(task);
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
        task && isClosed(task)
          ? row('Undo Done', 'undo', on.onDone, scheduleEdit)
          : row('Mark Done', 'check', on.onDone, scheduleEdit),
        row('Delete', 'trash-alt', on.onDelete, scheduleDelete),
      ]}
      visible={task !== null}
      onClose={onClose}
    />
  );
}
