import type { Task } from '#/api/tasks/Task';
import { daysBetween } from '#/core/dates/days';
import { readUserDate } from '#/core/dates/userDate';
import { subjectOf } from '#/tasks/taskFacts';

/** Whether all that a task wants weighed were weighed since it was due, wherever that was recorded. */
export function wasWeighed(task: Task) {
  const due = readUserDate(task.date);
  if (task.subtype !== 'weigh' || !due) return false;
  const { breeder, litter } = subjectOf(task);
  // Sold kits aren't weighed any more.
  const kits = task.kits?.filter(({ sold_at }) => !sold_at) ?? [];
  const animals = litter ? kits : breeder ? [breeder] : [];
  const isWeighed = ({ weight_date }: (typeof animals)[number]) =>
    weight_date?.some((at) => at && daysBetween(due, new Date(at)) >= 0);
  return animals.length > 0 && animals.every(isWeighed);
}
