import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { type Day, dayText, readDay } from '#/core/dates/Day';
import { userPattern } from '#/core/dates/userDate';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

/**
 * A job as this version knows it, with the days of its task as the account writes them by now. One that can't be brought
 * up to date stays as it is: it must not take all others with it.
 */
export function inNewForm(job: OfflineQueueJob): OfflineQueueJob {
  try {
    return inUserDates(withSent(inEdits(job)));
  } catch {
    return job;
  }
}

/**
 * Earlier versions kept a task or a plan whole, and days as texts. Nobody can tell any more what was touched, so all that
 * the form shows counts.
 */
function inEdits(job: OfflineQueueJob): OfflineQueueJob {
  const having = (params: object, extra = job.extra) => ({ ...job, params, extra }) as OfflineQueueJob;
  const read = (day: unknown) => readDay(day as Day | string, job.datePattern) ?? day;
  const members = job.params as { edit?: object; date?: unknown; born?: unknown };
  if (members?.edit) return job;
  switch (job.type) {
    case OFFLINETYPE.EDIT: {
      const task = members as Task;
      const { closed: _, ...entries } = taskEntriesOf(task);
      return having({ id: task.id, edit: { from: {}, to: { ...entries, date: read(task.date) } } }, task);
    }
    case OFFLINETYPE.SCHEDULEBREED: {
      const { id, ...plan } = members as BreedPlanBody;
      return having({ id, edit: { from: {}, to: { ...plan, date: read(plan.date) } } });
    }
    case OFFLINETYPE.PREGCHECK:
      return having({ ...members, date: read(members.date) });
    case OFFLINETYPE.LITTERBORN:
      return having({ ...members, born: read(members.born) });
    default:
      return job;
  }
}

/** Earlier versions only counted how often it was sent without an answer. */
const withSent = ({ unanswered, ...job }: OfflineQueueJob & { unanswered?: number }): OfflineQueueJob =>
  unanswered ? { sent: job.params, ...job } : job;

function inUserDates(job: OfflineQueueJob): OfflineQueueJob {
  const { extra, datePattern } = job;
  if (!extra || !datePattern || datePattern === userPattern()) return job;
  const rewritten = <Dated extends { date: string }>(record: Dated): Dated => ({
    ...record,
    date: dayText(readDay(record.date, datePattern)) || record.date,
  });
  const task = { ...rewritten(extra), breed: extra.breed?.map(rewritten) };
  return { ...job, extra: task, datePattern: userPattern() };
}
