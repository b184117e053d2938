/*
 * Serves the tasks of a barn: lists, pages, the weekly grid, editing, closing and reopening,
 * archiving, pregnancy checks and notifications. Reading handlers collect tasks from barn.tasks,
 * filter them and render them through showTasks or, for the grid, briefTask. Writing handlers find
 * the task by the id in the path and change the stored object in place, except save, which puts a
 * newly built task under the same id.
 */
import { briefTask } from '../answers/briefTask';
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Task } from '../records/Barn';
import { addDays, mondayOf } from '../records/days';
import { newTask } from '../records/newRecords';
import { pageOf, within } from '../records/pages';
import { closeTask } from '../records/schedule';
import { flag, ids, number, record, text } from '../records/values';
import { listTasks, showTasks, subjectTasks } from './taskList';

const taskOf = ({ barn, params }: AccountCall) => barn.tasks.get(number(params.id));

/** The schedule grid: for each of the coming weeks how many tasks there are, and one of them for its icon. */
function weeksOf(tasks: Task[], { query, format }: AccountCall) {
  const monday = mondayOf(format.today);
  // A missing or zero perPage gives 12 weeks. Week 0 is the current one, so it can count tasks
  // from earlier this week; week 2 runs from 14 to 20 days after this Monday.
  return Array.from({ length: number(query.get('perPage')) || 12 }, (_, week) => {
    const start = addDays(monday, week * 7);
    const end = addDays(start, 6);
    const due = tasks.filter((task) => within(task.date, start, end));
    return {
      start_date: format.day(start),
      end_date: format.day(end),
      count: due.length,
      event: due[0] ? briefTask(due[0], format) : null,
    };
  });
}

function showGrid(call: AccountCall) {
  const { barn, query, format } = call;
  const open = [...barn.tasks.values()].filter((task) => !task.archived && !task.closed);
  // Without an id it takes all open tasks of the type, with one only those of that subject.
  const of = (type: Task['type'], id?: number) =>
    open.filter((task) => task.type === type && (id === undefined || task.subject_id === id));
  // The order matters: `for=user` counts open tasks of all types together and wins over `type`.
  // Only when neither case applies is the grid split by breeder or litter.
  if (query.get('for') === 'user') return weeksOf(open, call);
  if (query.get('type') === 'general') return weeksOf(of('general'), call);

  // The Set gives a subject one row however many tasks it has: three open tasks for breeder 5 make
  // one id. Subjects without an open task get no row.
  const subjects = (type: Task['type']) => [...new Set(of(type).map((task) => task.subject_id))];
  if (query.get('skipLitters') === 'all') {
    // An id whose breeder is no longer in the barn becomes an empty list, which flatMap drops; the
    // litters below are treated alike.
    const breeders = subjects('breeder').flatMap((id) => barn.breeders.get(id) ?? []);
    return {
      breeders: breeders.map(({ id, name, tattoo, sex, image }) => ({
        id,
        name,
        tattoo,
        sex,
        image: format.picture(image, 'media/breeders/default.jpg'),
        events: weeksOf(of('breeder', id), call),
      })),
    };
  }
  const litters = subjects('litter').flatMap((id) => barn.litters.get(id) ?? []);
  return {
    litters: litters.map(({ id, given_id }) => ({ id, given_id, events: weeksOf(of('litter', id), call) })),
  };
}

function showPage(call: AccountCall) {
  const page = pageOf(listTasks(call), call.query, 30);
  return { ...page, data: showTasks(page.data, call) };
}

/**
 * Whatever is not one of the two subject types counts as general, also a missing value.
 */
const taskType = (value: unknown): Task['type'] =>
  value === 'breeder' || value === 'litter' ? value : 'general';

/**
 * Creates a task, or edits `old` when it is given. All checks come before the id is drawn and the
 * task is stored, so a refused form leaves the barn as it was.
 */
function save(call: AccountCall, old?: Task) {
  const { barn, body, format, world } = call;
  const type = taskType(body.type);
  // The subject's id may come flat as type_id or nested in relation; type_id wins unless it is
  // zero.
  const subject = number(body.type_id) || number(record(body.relation).id);
  const known = type === 'breeder' ? barn.breeders.has(subject) : barn.litters.has(subject);
  const date = format.readDay(body.date);
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  if (!date) return refused({ date: 'The date is not a valid date.' });
  if (type !== 'general' && !known) return refused({ relation: `Select a ${type} for this task.` });
  // The old or fresh task is spread first and the form's values go over it, so an edit keeps the
  // id and other fields not listed here. A general task gets subject_id 0, even if the form still
  // sent a subject.
  const task: Task = {
    ...(old ?? newTask(world.nextId(), date)),
    name: text(body.name),
    date,
    type,
    icon: text(body.icon) || 'fa-calendar bg-gray',
    recurring: number(body.recurring) || 1,
    notes: text(body.notes),
    subject_id: type === 'general' ? 0 : subject,
  };
  barn.tasks.set(task.id, task);
  return showTasks([task], call)[0];
}

/**
 * Wraps a small change to one task into a handler. It gives undefined for an unknown id, and
 * renders the task after `apply`, so the answer shows the new state.
 */
const change = (apply: (task: Task, call: AccountCall) => void) => (call: AccountCall) => {
  const task = taskOf(call);
  if (!task) return undefined;
  apply(task, call);
  return { success: true, status: true, event: showTasks([task], call)[0] };
};

const results = ['pregnant', 'miss', 'birth'];

export const taskRoutes: Routes = {
  'GET admin/offline/events': showPage,
  'GET admin/events': (call) => {
    // The mere presence of `for` or `skipBreeders` selects the grid, whatever their value.
    if (call.query.has('for') || call.query.has('skipBreeders')) return showGrid(call);
    return call.query.get('perPage') === 'all' ? showTasks(listTasks(call), call) : showPage(call);
  },
  'GET admin/users/events': subjectTasks('general'),
  'GET admin/events/:id': (call) => {
    const task = taskOf(call);
    return task && showTasks([task], call)[0];
  },
  'POST admin/events': (call) => save(call),
  'PUT admin/events/:id': (call) => {
    const task = taskOf(call);
    return task && save(call, task);
  },
  // A missed breeding takes its tasks along, so the one to delete may be gone already.
  'DELETE admin/events/:id': ({ barn, params }) => {
    barn.tasks.delete(number(params.id));
    return { success: true, status: true };
  },
  'GET admin/events/:id/close': change((task, { barn, world }) => closeTask(task, barn, world)),
  'GET admin/events/:id/reopen': change((task) => void (task.closed = 0)),
  'POST admin/events/:id/unarchive': change((task) => void Object.assign(task, { archived: 0, closed: 0 })),
  'POST admin/events/archiveEvents': ({ barn }) => {
    // Only closed tasks are put away; open ones stay on the schedule.
    for (const task of barn.tasks.values()) if (task.closed) task.archived = 1;
    return { success: true };
  },
  'POST admin/events/:id/pregnancy-check': (call) => {
    const { barn, world, body, format } = call;
    const task = taskOf(call);
    const date = format.readDay(body.date);
    const result = text(body.result);
    if (!task) return { success: false, error: 'This task no longer exists.' };
    if (!date || !results.includes(result)) return { success: false, error: 'The check is not complete.' };
    // The result is appended as a line of its own; filter(Boolean) drops empty notes, so the first
    // check does not start with a blank line.
    task.notes = [task.notes, `${format.day(date)}: ${result}`].filter(Boolean).join('\n');
    closeTask(task, barn, world);
    return { success: true };
  },

  'GET admin/notifications': (call) => {
    // Due means up to tomorrow, with no lower limit, so overdue open tasks stay in the list.
    const soon = addDays(call.format.today, 1);
    const due = [...call.barn.tasks.values()].filter(
      (task) => !task.closed && !task.archived && task.date <= soon,
    );
    // sort works in place, so afterwards due[index] and rows[index] are the same task. Sorting a
    // copy here would pair `seen` and `read` with the wrong rows below.
    const rows = showTasks(
      due.sort((a, b) => a.date.localeCompare(b.date)),
      call,
    );
    const notifications = rows.map((row, index) => ({
      ...row,
      notification_id: row.id,
      seen: due[index]?.seen,
      read: due[index]?.read,
    }));
    return { events: { notifications } };
  },
  'POST admin/notifications/seen': ({ barn, body }) => {
    // Ids without a task are passed over, and the answer is a success all the same.
    ids(body.ids).forEach((id) => {
      const task = barn.tasks.get(id);
      if (task) task.seen = true;
    });
    return { success: true };
  },
  'POST admin/notifications/:id/read': change((task, { body }) => void (task.read = flag(body.read) === 1)),
};
