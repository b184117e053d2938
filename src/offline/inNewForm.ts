import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { type Day, readDay } from '#/core/dates/Day';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

type Entries = Partial<TaskEntries> & { day?: string };

/**
 * A job as this version knows it. The first ones kept a task or a plan whole, a task also with the "done" that followed:
 * nobody can tell any more what was touched in it, so all that the form shows counts. Later ones kept days as texts.
 */
export function inNewForm(job: OfflineQueueJob): OfflineQueueJob[] {
  const { edit, ...params } = job.params as { edit?: Record<'from' | 'to', Entries> };
  const read = (day: unknown) => readDay(day as Day | string, job.datePattern) ?? day;
  const having = (own: object, members?: object) => ({ ...job, ...members, params: own }) as OfflineQueueJob;
  const editing = (task: Task, members?: object) => {
    const { closed: _, ...entries } = taskEntriesOf(task);
    const to = { ...entries, date: read(task.date) };
    return having(
      { id: task.id, edit: { from: {}, to } },
      { ...members, type: OFFLINETYPE.EDIT, extra: task },
    );
  };
  switch (job.type) {
    case OFFLINETYPE.EDIT:
      if (!edit) return [editing(params as Task)];
      return [having({ ...params, edit: { from: withDay(edit.from), to: withDay(edit.to) } })];
    case OFFLINETYPE.TASKDONE:
      return edit ? [editing(edit as unknown as Task, { uuid: `${job.uuid} edit` }), having(params)] : [job];
    case OFFLINETYPE.SCHEDULEBREED: {
      const { id, ...plan } = params as BreedPlanBody;
      return edit ? [job] : [having({ id, edit: { from: {}, to: { ...plan, date: read(plan.date) } } })];
    }
    case OFFLINETYPE.PREGCHECK:
      return [having({ ...params, date: read((params as { date?: string }).date) })];
    case OFFLINETYPE.LITTERBORN:
      return [having({ ...params, born: read((params as { born?: string }).born) })];
    default:
      return [job];
  }
}

const withDay = ({ day, ...entries }: Entries) => (day ? { ...entries, date: { iso: day } } : entries);
