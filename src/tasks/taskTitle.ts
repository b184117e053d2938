import { holderOf } from '#/api/tasks/holderOf';
import type { Task } from '#/api/tasks/Task';

/** A task with whom it is about, such as "Juniper: Put in nest box". */
export const taskTitle = (task: Task) => [holderOf(task), task.name].filter(Boolean).join(': ');
