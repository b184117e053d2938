import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { type Day, readDay } from '#/core/dates/Day';
import { readIsoDay } from '#/core/dates/userDate';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

/** Earlier versions kept days as texts, in the pattern that the account had by then. */
type StoredJob = OfflineQueueJob & { datePattern?: string };
type Params = Record<string, unknown> & {
  edit?: Record<'from' | 'to', Partial<TaskEntries> & { day?: string }>;
};

/**
 * A job as this version knows it. The first ones kept an edited task whole, in a job of its own or with the "done" that
 * followed: nobody can tell any more what was touched in it, so all that the form shows counts.
 */
export function inNewForm(job: StoredJob): OfflineQueueJob[] {
  const { datePattern, ...rest } = job;
  const params = job.params as Params;
  const read = (day: unknown) => readDay(day as Day | string, datePattern) ?? day;
  const changed = (members: object) => [{ ...rest, params: { ...params, ...members } } as OfflineQueueJob];
  switch (job.type) {
    case OFFLINETYPE.EDIT:
      if (!params.edit) return [editJob(rest, job.params as unknown as Task, datePattern)];
      return changed({ edit: { from: withDay(params.edit.from), to: withDay(params.edit.to) } });
    case OFFLINETYPE.TASKDONE: {
      if (!params.edit) return [rest];
      const { edit, ...done } = params;
      const first = { ...editJob(rest, edit as unknown as Task, datePattern), uuid: `${job.uuid} edit` };
      return [first, { ...rest, params: done as OfflineQueueJob<'Task Done'>['params'] }];
    }
    case OFFLINETYPE.SCHEDULEBREED: {
      if (params.edit) return [rest];
      const { id, ...plan } = params as unknown as BreedPlanBody;
      return [
        {
          ...rest,
          params: { id: id ?? 0, edit: { from: {}, to: { ...plan, date: read(plan.date) as Day } } },
        },
      ];
    }
    case OFFLINETYPE.PREGCHECK:
      return changed({ date: read(params.date) });
    case OFFLINETYPE.LITTERBORN:
      return changed({ born: read(params.born) });
    default:
      return [rest];
  }
}

const withDay = ({ day, ...entries }: Partial<TaskEntries> & { day?: string }): Partial<TaskEntries> =>
  readIsoDay(day) ? { ...entries, date: { iso: day ?? '' } } : entries;

function editJob(job: OfflineQueueJob, task: Task, datePattern?: string): OfflineQueueJob<'Edit task'> {
  const { closed: _, ...entries } = taskEntriesOf(task);
  const date = readDay(task.date, datePattern) ?? task.date;
  return {
    ...job,
    type: OFFLINETYPE.EDIT,
    params: { id: task.id, edit: { from: {}, to: { ...entries, date } } },
    extra: task,
  };
}
