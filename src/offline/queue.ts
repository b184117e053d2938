import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, nextOf, withCrossTabLock, lockNameOf } from './queueHistory';
import { queueKinds } from './queueKinds';
import { refusalOf, runJob } from './runJob';
import { activateOwnFarm } from './farm/switchToOwnFarm';
import { unsentJobs } from './unsentJobs';

type Test = (job: OfflineQueueJob) => boolean;

/**
 * Sends all waiting work, and resolves when each job was tried. One call runs at a time, over all tabs. A call skips
 * what was tried while it waited for the one before: otherwise it would use up the runs of jobs that were just refused.
 */
export async function executeQueue(): Promise<void> {
  const known = new Map((await getQueueHistory())?.map(({ uuid, tries }) => [uuid, tries]));
  await withCrossTabLock('queue run', () => sendUnsent(({ uuid, tries }) => tries !== known.get(uuid)));
}

async function sendUnsent(isTried: Test) {
  const lines = new Set((await unsentJobs()).map(lockNameOf));
  if (lines.size > 0 && !(await activateOwnFarm())) return;
  const runs = [...lines].map((line) => withCrossTabLock(line, () => sendInOrder(line, isTried)));
  const hasAnswered = (await Promise.all(runs)).some(Boolean);
  // A server that is down would only have the lists tell of another failure.
  if (lines.size > 0 && !hasAnswered) return;
  if (await getQueueHistory()) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
  if (hasAnswered) {
    // The server creates a litter when a birth is reported: the lists of litters load it.
    AppEventBus.publish(EventSubscription.RefreshLitters);
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  }
}

/**
 * Sends the work on one task in order. A job that isn't done yet holds up those behind it. Resolves with whether the
 * server has answered any.
 */
async function sendInOrder(line: string, isTried: Test): Promise<boolean> {
  let hasAnswered = false;
  for (;;) {
    // Read again before each job: the user may have replaced it or signed out while the one before was sent. A job that
    // was sent in vain is still the first one, but now `isTried`, which ends the loop.
    const job = nextOf((await unsentJobs()).filter((one) => lockNameOf(one) === line));
    if (!job || isTried(job)) return hasAnswered;
    try {
      const run = await runJob(job);
      hasAnswered ||= run.outcome !== 'unanswered';
      tell(job, run);
    } catch (error) {
      console.error('The outcome of offline work was not stored', error);
      return hasAnswered;
    }
  }
}

/** Tells the user what was done or refused. Work without an answer is tried again later, so no alert mentions it. */
function tell(job: OfflineQueueJob, { answer, outcome }: Awaited<ReturnType<typeof runJob>>) {
  if (outcome === 'accepted') AppAlert.show('Success', queueKinds[job.type].success);
  if (outcome === 'refused' || outcome === 'differs') AppAlert.show('Failed', refusalOf(job, answer));
}
