import type { Task } from '#/api/tasks/Task';
import { daysBetween } from '#/core/dates/days';
import { readUserDate } from '#/core/dates/userDate';
import { subjectOf } from '#/tasks/taskFacts';

/** Whether those that a task wants weighed were weighed since it was due, wherever that was recorded. */
export function wasWeighed(task: Task) {
  const due = readUserDate(task.date);
  if (task.subtype !== 'weigh' || !due) return false;
  const { breeder, litter } = subjectOf(task);
  const animals = litter ? (task.kits ?? []) : breeder ? [breeder] : [];
  return animals.some(({ weight_date }) =>
    weight_date?.some((at) => at && daysBetween(due, new Date(at)) >= 0),
  );
}
