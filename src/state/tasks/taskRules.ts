import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { readUserDate } from '#/core/dates/userDate';
import type { TaskQuestion, TaskTab } from './TaskQuestion';

const isSet = (flag: unknown) => Number(flag) === 1;
const isClear = (flag: unknown) => flag !== null && Number(flag) === 0;

/** A task whose work was done offline is neither open nor closed until the server has heard of it. */
export function belongsTo(tab: TaskTab, task: Task) {
  if (tab === 'archived') return isSet(task.archived) || isSet(task.closed);
  const isOpen = isClear(task.archived) && isClear(task.closed);
  return isOpen && (tab === 'active' || task.type === tab);
}

/** Whether the task belongs to this breeding. */
export const isOfPlan = ({ breed_id }: Task, planId: Id) =>
  Boolean(breed_id) && String(breed_id) === String(planId);

/** The device's own search. The server's also looks into notes. */
export function matches(task: Task, { keyword, breed, subtype }: TaskQuestion) {
  const contains = (text: string | null | undefined, part: string) =>
    Boolean(text?.toUpperCase().includes(part.toUpperCase()));
  const subject = task.breeders?.[0] ?? task.litters?.[0];
  return (
    (!keyword || contains(task.name, keyword) || contains(task.holderName, keyword)) &&
    (!subtype || task.subtype === subtype) &&
    (!breed || contains(subject?.breed, breed))
  );
}

/** The earliest first, and those without a day last; tasks of one day keep their order. */
export function sortedByDay(tasks: readonly Task[]) {
  const days = new Map<string, number>();
  for (const { date } of tasks) {
    if (!days.has(date)) days.set(date, readUserDate(date)?.getTime() ?? Number.MAX_VALUE);
  }
  const dayOf = ({ date }: Task) => days.get(date) ?? 0;
  return [...tasks].sort((one, other) => dayOf(one) - dayOf(other));
}
