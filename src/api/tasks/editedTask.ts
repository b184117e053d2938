import { dayText, isDay } from '#/core/dates/Day';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import type { Task, TaskBody } from './Task';
import type { TaskEntries } from './TaskEntries';
import { taskEntriesOf } from './taskEntriesOf';

/** The task with what the user has changed, as the server takes it. All else stays, the plan it belongs to included. */
export function changedTask(task: Task, edit: Edit<TaskEntries>): TaskBody {
  const entries = taskEntriesOf(task);
  const { about, ...members } = applyEdit({ ...entries, date: task.date }, edit);
  const litterId = about.type === 'litter' ? Number(about.id) : null;
  return {
    ...task,
    ...members,
    type: about.type,
    type_id: about.id,
    litter_id: about === entries.about ? task.litter_id : litterId,
    relation: { id: String(about.id) },
    holderName: about.name,
  };
}

/** The same for a list on the device, which holds it like the server's own tasks. */
export function editedTask(task: Task, edit: Edit<TaskEntries>): Task {
  const { date, ...members } = changedTask(task, edit);
  return { ...members, date: isDay(date) ? dayText(date) : task.date };
}
