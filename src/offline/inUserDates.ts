import { dayText, readDay } from '#/core/dates/Day';
import { userPattern } from '#/core/dates/userDate';
import type { OfflineQueueJob } from './OfflineQueueJob';

/** The days of a job's task, and of its breedings, as the account writes them by now. */
export function inUserDates(job: OfflineQueueJob): OfflineQueueJob {
  const { extra, datePattern } = job;
  if (!extra || !datePattern || datePattern === userPattern()) return job;
  const rewritten = <Dated extends { date: string }>(record: Dated): Dated => ({
    ...record,
    date: dayText(readDay(record.date, datePattern)) || record.date,
  });
  const task = { ...rewritten(extra), breed: extra.breed?.map(rewritten) };
  return { ...job, extra: task, datePattern: userPattern() };
}
