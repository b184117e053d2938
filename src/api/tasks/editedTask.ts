import { readIsoDay, userDate } from '#/core/dates/userDate';
import type { Edit } from '#/core/records/Edit';
import { layOver } from '#/core/records/layOver';
import type { Task } from './Task';
import type { TaskEntries } from './TaskEntries';
import { taskEntriesOf } from './taskEntriesOf';

/** The task with what the user has changed, as the server takes it. All else stays, the plan it belongs to included. */
export function editedTask(task: Task, edit: Edit<TaskEntries>): Task {
  const { day, about, ...members } = layOver(taskEntriesOf(task), edit);
  return {
    ...task,
    ...members,
    date: userDate(readIsoDay(day)) || task.date,
    type: about.type,
    type_id: about.id,
    relation: { id: String(about.id) },
    holderName: about.name,
  };
}
