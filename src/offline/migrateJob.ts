import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { type Day, dayText, readDay } from '#/core/dates/Day';
import { userPattern } from '#/core/dates/userDate';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

/**
 * Converts a job that an earlier version has stored, and the dates of its task to the account's current format. A job
 * that can't be converted stays as it is, so that the others still load.
 */
export function migrateJob(job: OfflineQueueJob): OfflineQueueJob {
  try {
    return inUserDates(withSent(inEdits(job)));
  } catch {
    return job;
  }
}

/**
 * Earlier versions stored a whole task or plan, and days as texts. They didn't store which fields the user had changed,
 * so all fields of the form count as changed.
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

/** Earlier versions had no `sent`, and only counted how often a job got no answer. */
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
