import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Id, Outcome, Paged } from '#/api/records';
import { createOnce } from '#/core/records/createOnce';
import { withLock } from '#/core/records/withLock';
import { reloadSchedule } from '#/core/reloadSchedule';
import type { Answer } from '#/core/requests/Answer';
import { del, delRecord, get, getRecord, getToChange, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import { ScheduleService } from './ScheduleService';
import type { NewTask, Task, TaskBody } from './Task';

type PageOf<Row> = Partial<Paged<Row>> & { message?: string };

/** The name for `withLock`, under which changes of this task wait for each other. */
export const taskRecord = (id: Id) => `task ${id}`;

/** Reloads the schedule if somebody else has deleted the task. */
async function orGone<Data>(request: Promise<Answer<Data>>) {
  const answer = await request;
  if (answer.status === 404) reloadSchedule();
  return answer;
}

/** Tasks, which the server calls events, and the breeding plans in their lists. */
export const TaskService = {
  getTasks: (query: Query) => get<PageOf<Task>>('admin/offline/events', query),
  getTasksTimeline: (query: Query) => get<PageOf<Task>>('admin/events', query),
  getById: (id: Id) => orGone(getRecord<Task>('task', path`admin/events/${id}`)),
  addTask: createOnce({
    send: (task: NewTask) => post<Task>('admin/events', task),
    ask: ({ type, type_id }) => ScheduleService.getAllEvents(type_id ?? '', type),
    pageOf: (tasks) => (Array.isArray(tasks) ? { data: tasks } : null),
    entriesOf: ({ name, date, recurring, notes }) => ({ name, date, recurring, notes }),
    savedOf: (task) => task,
  }),
  /** Sends the whole record. Edits go through `saveTask`, which begins with the newest one. */
  updateTask: (task: TaskBody) => put<Task>(path`admin/events/${task.id}`, task),
  deleteTask: (id: Id, isPlan = false) =>
    isPlan ? delRecord('breeding', path`admin/plans/${id}`) : del(path`admin/events/${id}`),
  /** Turns the done state over: a closed task (1, "1" or true) is reopened, any other is closed. */
  closeTask: (id: Id, isClosed?: unknown) =>
    withLock(taskRecord(id), () =>
      orGone(
        getToChange<{ success?: boolean; event?: Task }>(
          Number(isClosed) === 1 ? path`admin/events/${id}/reopen` : path`admin/events/${id}/close`,
          'task',
        ),
      ),
    ),
  unArchive: (id: Id) => withLock(taskRecord(id), () => post(path`admin/events/${id}/unarchive`, null)),
  clearDone: () => post('admin/events/archiveEvents', null),
  getPlans: (query: Query) => get<PageOf<BreedPlan>>('admin/plans', query),
  getPlansEvents: (planId: Id) => orGone(getRecord<BreedPlan>('breeding', path`admin/plans/${planId}`)),
  missed: (planId: Id) => post<Outcome>(path`admin/plans/${planId}/missed`, null),
  undoMissed: (planId: Id) => post<Outcome>(path`admin/plans/${planId}/undo-missed`, null),
};
