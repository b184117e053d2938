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

/**
 * The work of this account that the server doesn't have yet, oldest first: that of the farm it is on, of the named one, or
 * of all.
 */
export async function unsentJobs({ isOnAllFarms, farm }: Places = {}): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([workplace(), ownJobs()]);
  const isMeant = (job: OfflineQueueJob) =>
    isOnAllFarms || (farm ? job.farm?.id === farm : place && isHere(job, place));
  return jobs.filter((job) => !isDone(job) && isMeant(job));
}

/** Whether any work that could leave waits for an answer, and isn't on its way. */
export async function isAnyUnheard(): Promise<boolean> {
  const jobs = await unsentJobs();
  const isNext = (job: OfflineQueueJob) => job === jobs.find((one) => lineOf(one) === lineOf(job));
  return jobs.some((job) => isNext(job) && isUnheard(job) && !isChanging(lineOf(job)));
}
