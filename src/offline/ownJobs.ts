import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory } from './queueHistory';
import { isOwn, workplace } from './workplace';

/** The history of this account, on all of its farms. */
export async function ownJobs(): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([workplace(), getQueueHistory()]);
  return place && jobs ? jobs.filter((job) => isOwn(job, place)) : [];
}
