import type { Farm } from '#/api/farms/Farm';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, isDone } from './queueHistory';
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
