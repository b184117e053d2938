/*
 * Selects tasks from the barn by the query of a request and turns them into answers. listTasks
 * applies the optional filters and returns the tasks themselves, so that a caller can cut a page
 * before showTasks renders it. subjectTasks builds a handler for one type, which filters, sorts
 * and renders in one go.
 */
import { kindOf } from '../answers/briefTask';
import { showTask } from '../answers/task';
import type { AccountCall } from '../http/router';
import type { Task } from '../records/Barn';
import { addDays } from '../records/days';
import { contains, finds, sorted, within } from '../records/pages';
import { flag, number } from '../records/values';

export const showTasks = (tasks: Task[], { barn, account, format }: AccountCall) =>
  tasks.map((task) => showTask(task, barn, account, format));

/** The tasks that the query asks for: the open ones, or with `archived` those that are done or put away. */
export function listTasks({ barn, query, format }: AccountCall): Task[] {
  // Splitting an empty text yields one empty entry; dropping it leaves an empty list, which lets
  // every type through.
  const types = (query.get('type') ?? '').split(',').filter(Boolean);
  const putAway = flag(query.get('archived')) === 1;
  const [subtype, breed] = [query.get('filters[subtype]'), query.get('filters[breed]') ?? ''];
  const [breederId, litterId] = [number(query.get('breeder_id')), number(query.get('litter_id'))];
  const range = [format.readDay(query.get('start_date')), format.readDay(query.get('end_date'))] as const;

  const subjectOf = (task: Task) =>
    task.type === 'breeder' ? barn.breeders.get(task.subject_id) : barn.litters.get(task.subject_id);
  // The text that the search looks at besides the task's own: the subject's name if it has that
  // field, otherwise its given_id, and undefined for a general task or a missing record.
  const nameOf = (task: Task) => {
    const subject = task.type === 'general' ? undefined : subjectOf(task);
    return subject && ('name' in subject ? subject.name : subject.given_id);
  };

  // A filter that is not given lets every task through, and all given ones must hold. A breed
  // filter drops general tasks, which have no subject to compare.
  const rows = [...barn.tasks.values()].filter(
    (task) =>
      Boolean(task.archived || task.closed) === putAway &&
      (!types.length || types.includes(task.type)) &&
      (!subtype || kindOf(task) === subtype) &&
      (!breed || (task.type !== 'general' && contains(subjectOf(task)?.breed, breed))) &&
      (!breederId || (task.type === 'breeder' && task.subject_id === breederId)) &&
      (!litterId || (task.type === 'litter' && task.subject_id === litterId)) &&
      within(task.date, ...range) &&
      finds(query.get('searchQuery'), task.name, task.notes, nameOf(task)),
  );
  return sorted(rows, query.get('order') ?? 'date|asc');
}

/** The tasks of one breeder, of one litter or of the account; with `weekStart` those of that week. */
export const subjectTasks = (type: Task['type']) => (call: AccountCall) => {
  const { barn, params, query, format } = call;
  const weekStart = format.readDay(query.get('weekStart'));
  const archived = flag(query.get('archived'));
  // For 'general' without weekStart this accepts tasks of every type, with weekStart only the
  // general ones.
  const mine = (task: Task) =>
    type === 'general'
      ? !weekStart || task.type === 'general'
      : task.type === type && task.subject_id === number(params.id);
  const rows = [...barn.tasks.values()].filter((task) => {
    if (!mine(task)) return false;
    // A week holds open tasks only, whatever `archived` says; a weekStart on a Monday ends with
    // the Sunday six days later.
    if (weekStart)
      return !task.archived && !task.closed && within(task.date, weekStart, addDays(weekStart, 6));
    return Boolean(task.archived || task.closed) === (archived === 1);
  });
  return showTasks(sorted(rows, 'date|asc'), call);
};
