import { setTaskAll } from '#/api/LocalCache';
import type { TaskDataState } from './taskDataReducer';

let kept: TaskDataState['tasks'] | undefined;

/** Writes the tasks to the device whenever they have changed: the barn's schedule opens without a network. */
export function keepTasks({ tasks, isRestored }: TaskDataState) {
  if (!isRestored || tasks === kept) return;
  kept = tasks;
  void setTaskAll({ tasks: [...tasks], totalPages: 1 });
}
