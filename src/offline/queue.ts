import { AppEventBus, EventSubscription } from '#/core/events';
import { singleFlight } from '#/core/singleFlight';
import { TokenStorage } from '#/core/storage/TokenStorage';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, isPending } from './queueHistory';
import { runJob } from './runJob';

let wasAskedAgain = false;

/**
 * Sends the work that was done offline. A call during a run starts another run only if there is new work:
 * otherwise it would use up the runs of the jobs that have just failed.
 */
export async function executeQueue(): Promise<void> {
  const known = await sendPendingJobs();
  if (!known) {
    wasAskedAgain = true;
    return;
  }
  const isAskedAgain = wasAskedAgain;
  wasAskedAgain = false;
  if (!isAskedAgain) return;
  const jobs = (await getQueueHistory()) ?? [];
  if (jobs.some((job) => isPending(job) && !known.has(job.uuid))) await executeQueue();
}

/** Resolves with the jobs that the run knew; nothing when another run is under way. */
const sendPendingJobs = singleFlight(async () => {
  // Work kept for somebody who has yet to sign in again waits.
  const jobs = (await TokenStorage.getAccessToken()) ? await getQueueHistory() : null;
  const known = new Set(jobs?.map((job) => job.uuid));
  if (!jobs) return known;
  const waiting = jobs.filter(isPending);
  await Promise.all(byTask(waiting).map(sendInOrder));
  await new Promise((resolve) => setTimeout(resolve, 100));
  if (await getQueueHistory()) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'Active' });
  if (waiting.length > 0) {
    // A birth brings a litter.
    AppEventBus.publish(EventSubscription.RefreshLitters);
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  }
  return known;
});

function byTask(jobs: OfflineQueueJob[]): OfflineQueueJob[][] {
  const tasks = new Map<unknown, OfflineQueueJob[]>();
  for (const job of jobs) {
    const task = job.id ?? job.uuid;
    tasks.set(task, [...(tasks.get(task) ?? []), job]);
  }
  return [...tasks.values()];
}

/** Work on one task is sent in the order in which it was done: what failed holds up what follows. */
async function sendInOrder(jobs: OfflineQueueJob[]) {
  for (const job of jobs) {
    // The job may have been replaced, or the user signed out, while the one before it was sent.
    if (!(await isWaiting(job))) continue;
    try {
      await runJob(job);
    } catch (error) {
      console.error('The outcome of offline work was not stored', error);
    }
    if (await isWaiting(job)) return;
  }
}

async function isWaiting({ uuid }: OfflineQueueJob) {
  const jobs = await getQueueHistory();
  return Boolean(jobs?.some((job) => job.uuid === uuid && isPending(job)));
}
