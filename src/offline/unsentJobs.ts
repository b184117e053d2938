import type { Farm } from '#/api/farms/Farm';
import { isChanging } from '#/core/records/inTurn';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, isDone, isUnheard, lineOf } from './queueHistory';
import { isHere, isOwn, workplace } from './workplace';

/** The history of this account, on all of its farms. */
export async function ownJobs(): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([workplace(), getQueueHistory()]);
  return place && jobs ? jobs.filter((job) => isOwn(job, place)) : [];
}

export type Places = { isOnAllFarms?: boolean; farm?: Farm['id'] };

/** This account's jobs that aren't done yet, oldest first: those of the active farm, of `farm`, or of all farms. */
export async function unsentJobs({ isOnAllFarms, farm }: Places = {}): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([workplace(), ownJobs()]);
  const isMeant = (job: OfflineQueueJob) =>
    isOnAllFarms || (farm ? job.farm?.id === farm : place && isHere(job, place));
  return jobs.filter((job) => !isDone(job) && isMeant(job));
}

/** Whether any job could be sent again now: it is the first of its task, got no answer so far, and isn't being sent. */
export async function isAnyUnheard(): Promise<boolean> {
  const jobs = await unsentJobs();
  const isNext = (job: OfflineQueueJob) => job === jobs.find((one) => lineOf(one) === lineOf(job));
  return jobs.some((job) => isNext(job) && isUnheard(job) && !isChanging(lineOf(job)));
}
