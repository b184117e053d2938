import { readDay } from '#/core/dates/Day';
import type { Task } from './Task';
import type { TaskEntries } from './TaskEntries';

/** What a user can change about the task, as it stands. */
export function taskEntriesOf({ name, date, recurring, icon, notes, closed, ...task }: Task): TaskEntries {
  const subject = task.type === 'breeder' ? task.breeders?.[0] : task.litters?.[0];
  const about =
    task.type === 'general'
      ? { id: '', name: '' }
      : { id: subject?.id ?? task.type_id ?? '', name: task.holderName ?? '' };
  return {
    ...{ name, icon, closed },
    recurring: Number(recurring) || 1,
    notes: notes ?? '',
    date: readDay(date) ?? date,
    about: { type: task.type, ...about },
  };
}
