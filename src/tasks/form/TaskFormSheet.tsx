import type { Task } from '#/api/tasks/Task';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { TaskForm } from './TaskForm';

type TaskFormSheetProps = {
  /** The sheet is closed without it. A form without a task creates one. */
  form: { task?: Task } | null;
  afterSave: () => void;
  closeModal: () => void;
};

/** The task form over the screen that offers it. */
export function TaskFormSheet({ form, ...steps }: TaskFormSheetProps) {
  return (
    // A tap beside the sheet would throw away what was typed.
    <BottomSheet backdropCloses={false} height={0.9} visible={form !== null} onClose={steps.closeModal}>
      {form && <TaskForm {...form} {...steps} />}
    </BottomSheet>
  );
}
