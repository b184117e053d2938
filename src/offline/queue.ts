import { AppEventBus, EventSubscription } from '#/core/events';
import { inTurn } from '#/core/records/inTurn';
import { beginSave } from '#/core/settings/confirmWriting';
import { inOneTab } from '#/platform/acrossTabs';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { getQueueHistory, hasFailed } from './queueHistory';
import { runJob } from './runJob';
import { isOnOwnFarm } from './toOwnFarm';
import { unsentJobs } from './unsentJobs';

const name = 'queue run';

/**
 * Sends the work that was done offline, and resolves when all of it was tried. Calls follow one another, in all tabs. What
 * was tried since a call is left alone by it: a second call must not use up the runs of what has just been refused.
 */
export async function executeQueue(): Promise<void> {
  const known = new Map((await getQueueHistory())?.map((job) => [job.uuid, job]));
  const isTried = ({ uuid, attempt, unanswered = 0 }: OfflineQueueJob) => {
    const before = known.get(uuid);
    return attempt !== (before?.attempt ?? 3) || unanswered !== (before?.unanswered ?? 0);
  };
  await inTurn(name, () => inOneTab(name, () => sendUnsent(isTried)));
}

type Test = (job: OfflineQueueJob) => boolean;

async function sendUnsent(isTried: Test) {
  const tasks = new Set((await unsentJobs()).map(taskOf));
  if (tasks.size > 0 && !(await isOnOwnFarm())) return;
  beginSave();
  await Promise.all([...tasks].map((task) => sendInOrder(task, isTried)));
  if (await getQueueHistory()) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'Active' });
  if (tasks.size > 0) {
    // The server creates a litter when a birth is reported: the lists of litters load it.
    AppEventBus.publish(EventSubscription.RefreshLitters);
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  }
}

/** Jobs without a task wait for no other job: each has a key of its own. */
export const taskOf = ({ id, uuid }: OfflineQueueJob) => id ?? uuid;

/** Work on one task is sent in the order in which it was done: what isn't done yet holds up what follows. */
async function sendInOrder(task: ReturnType<typeof taskOf>, isTried: Test) {
  for (;;) {
    // Read again before each job: the user may have replaced it or signed out while the one before was sent.
    const job = (await unsentJobs()).find((one) => taskOf(one) === task);
    if (!job || hasFailed(job) || isTried(job)) return;
    try {
      await runJob(job);
    } catch (error) {
      console.error('The outcome of offline work was not stored', error);
      return;
    }
  }
}
