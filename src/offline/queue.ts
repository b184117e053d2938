import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, hasFailed, inLine, lineOf } from './queueHistory';
import { queueKinds } from './queueKinds';
import { refusalOf, runJob } from './runJob';
import { isOnOwnFarm } from './farm/toOwnFarm';
import { unsentJobs } from './unsentJobs';

type Test = (job: OfflineQueueJob) => boolean;

/**
 * Sends the work that was done offline, and resolves when all of it was tried. Calls follow one another, in all tabs. What
 * was tried since a call is left alone by it: a second call must not use up the runs of what has just been refused.
 */
export async function executeQueue(): Promise<void> {
  const known = new Map((await getQueueHistory())?.map(({ uuid, tries }) => [uuid, tries]));
  await inLine('queue run', () => sendUnsent(({ uuid, tries }) => tries !== known.get(uuid)));
}

async function sendUnsent(isTried: Test) {
  const lines = new Set((await unsentJobs()).map(lineOf));
  if (lines.size > 0 && !(await isOnOwnFarm())) return;
  await Promise.all([...lines].map((line) => inLine(line, () => sendInOrder(line, isTried))));
  if (await getQueueHistory()) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
  if (lines.size > 0) {
    // The server creates a litter when a birth is reported: the lists of litters load it.
    AppEventBus.publish(EventSubscription.RefreshLitters);
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  }
}

/** Work on one task is sent in the order in which it was done: what isn't done yet holds up what follows. */
async function sendInOrder(line: string, isTried: Test) {
  for (;;) {
    // Read again before each job: the user may have replaced it or signed out while the one before was sent.
    const job = (await unsentJobs()).find((one) => lineOf(one) === line);
    if (!job || hasFailed(job) || isTried(job)) return;
    try {
      tell(job, await runJob(job));
    } catch (error) {
      console.error('The outcome of offline work was not stored', error);
      return;
    }
  }
}

/** Without an answer the work is tried again by itself, for as long as the server is down. */
function tell(job: OfflineQueueJob, { answer, outcome }: Awaited<ReturnType<typeof runJob>>) {
  if (outcome === 'accepted') AppAlert.show('Success', queueKinds[job.type].success);
  if (outcome === 'refused' || outcome === 'differs') AppAlert.show('Failed', refusalOf(job, answer));
}
