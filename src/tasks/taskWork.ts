import type { Task } from '#/api/tasks/Task';

/** The breeder or the litter that the task is about; a general task has neither. */
export function subjectOf({ type, breeders, litters }: Task) {
  return {
    breeder: type === 'breeder' ? breeders?.[0] : undefined,
    litter: type === 'litter' ? litters?.[0] : undefined,
  };
}

/** The dialog that records the work of a task. Other tasks are only marked as done. */
export type TaskDialog = 'weights' | 'butchering';

export function dialogOf(task: Task): TaskDialog | undefined {
  if (!subjectOf(task).breeder) return undefined;
  if (task.subtype === 'weigh') return 'weights';
  return task.subtype === 'butch' ? 'butchering' : undefined;
}

export const isClosed = ({ closed }: Task) => Number(closed) === 1;
export const isArchived = ({ archived }: Task) => Number(archived) === 1;
