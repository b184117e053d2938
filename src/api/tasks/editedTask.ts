import { isoDay, readIsoDay, readUserDate, userDate } from '#/core/dates/userDate';
import type { Edit } from '#/core/records/Edit';
import { layOver } from '#/core/records/layOver';
import type { Task } from './Task';
import type { TaskEntries } from './TaskEntries';

function entriesOf({ name, date, recurring, icon, notes, closed, ...task }: Task): TaskEntries {
  const subject = task.type === 'breeder' ? task.breeders?.[0] : task.litters?.[0];
  const about =
    task.type === 'general'
      ? { id: '', name: '' }
      : { id: subject?.id ?? task.type_id ?? '', name: task.holderName ?? '' };
  return {
    ...{ name, icon, closed },
    recurring: Number(recurring) || 1,
    notes: notes ?? '',
    day: isoDay(readUserDate(date)),
    about: { type: task.type, ...about },
  };
}

/** The task with what the user has changed, as the server takes it. All else stays, the plan it belongs to included. */
export function editedTask(task: Task, edit: Edit<TaskEntries>): Task {
  const { day, about, ...members } = layOver(entriesOf(task), edit);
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
