import type { Farm } from '#/api/farms/Farm';
import { isLockHeld } from '#/core/records/withLock';
import { isHere, isOwn, currentScope } from './currentScope';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, isDone, isUnanswered, lockNameOf, nextOf } from './queueHistory';

/** The history of this account, on all of its farms. */
export async function ownJobs(): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([currentScope(), getQueueHistory()]);
  return place && jobs ? jobs.filter((job) => isOwn(job, place)) : [];
}

export type Places = { isOnAllFarms?: boolean; farm?: Farm['id'] };

/** This account's jobs that aren't done yet, oldest first: those of the active farm, of `farm`, or of all farms. */
export async function unsentJobs({ isOnAllFarms, farm }: Places = {}): Promise<OfflineQueueJob[]> {
  const [place, jobs] = await Promise.all([currentScope(), ownJobs()]);
  const isMeant = (job: OfflineQueueJob) =>
    isOnAllFarms || (farm ? job.farm?.id === farm : place && isHere(job, place));
  return jobs.filter((job) => !isDone(job) && isMeant(job));
}

/** Whether any job could be sent again now: it is the first of its task, got no answer so far, and isn't being sent. */
export async function hasUnansweredJob(): Promise<boolean> {
  const jobs = await unsentJobs();
  const isNext = (job: OfflineQueueJob) =>
    job === nextOf(jobs.filter((one) => lockNameOf(one) === lockNameOf(job)));
  return jobs.some((job) => isNext(job) && isUnanswered(job) && !isLockHeld(lockNameOf(job)));
}
