import type { OfflineQueueJob } from './OfflineQueueJob';
import { ownJobs } from './ownJobs';
import { isDone } from './queueHistory';
import { isHere, workplace } from './workplace';

/** The work of this account that the server doesn't have yet, oldest first: that of this farm, or of all. */
export async function unsentJobs({ isOnAllFarms = false } = {}): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([workplace(), ownJobs()]);
  return jobs.filter((job) => !isDone(job) && (isOnAllFarms || (place && isHere(job, place))));
}
