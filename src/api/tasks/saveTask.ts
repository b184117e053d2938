import type { Id } from '#/api/records';
import type { Edit } from '#/core/records/Edit';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { changedTask } from './editedTask';
import type { TaskEntries } from './TaskEntries';
import { taskRecord, TaskService } from './TaskService';

/** Saves what the user has changed about a task, over the task as the server has it now. */
export const saveTask = (id: Id, edit: Edit<TaskEntries>) =>
  readModifyWrite(
    { record: taskRecord(id), ask: () => TaskService.getById(id), send: TaskService.updateTask },
    (newest) => changedTask(newest, edit),
  );
