import type { Farm } from '#/api/farms/Farm';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { ownJobs } from './ownJobs';
import { isDone } from './queueHistory';
import { isHere, workplace } from './workplace';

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
