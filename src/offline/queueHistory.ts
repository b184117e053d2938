import { AppEventBus, EventSubscription } from '#/core/events';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { inTurn } from '#/core/records/inTurn';
import { deviceStorage } from '#/core/storage/deviceStorage';
import { inOneTab } from '#/platform/acrossTabs';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { inNewForm } from './inNewForm';

export const queueKey = 'queue_history4';

/** Every job since the sign-in, oldest first; null when there was none. Another tab may have changed it just now. */
export async function getQueueHistory(): Promise<OfflineQueueJob[] | null> {
  const text = await deviceStorage.get(queueKey);
  if (!text) return null;
  try {
    return (JSON.parse(text) as OfflineQueueJob[]).flatMap(inNewForm);
  } catch {
    return null;
  }
}

/**
 * Changes the history without another change in between; resolves when the device has it. A change that gives back the
 * same list writes nothing.
 */
export const changeQueueHistory = (change: (jobs: OfflineQueueJob[]) => OfflineQueueJob[]): Promise<void> =>
  inTurn(queueKey, () =>
    inOneTab(queueKey, async () => {
      const before = (await getQueueHistory()) ?? [];
      const after = change(before);
      if (after === before) return;
      await deviceStorage.set(queueKey, JSON.stringify(after));
      AppEventBus.publish(EventSubscription.QueueHistory);
    }),
  );

/** Writes down what became of a job, unless it was replaced meanwhile or the device was emptied. */
export const changeJob = (
  { uuid }: OfflineQueueJob,
  change: (job: OfflineQueueJob) => Partial<OfflineQueueJob>,
) =>
  changeQueueHistory((jobs) => {
    const isIt = (job: OfflineQueueJob) => job.uuid === uuid;
    return jobs.some(isIt) ? jobs.map((job) => (isIt(job) ? { ...job, ...change(job) } : job)) : jobs;
  });

export function dropJobs(dropped: readonly OfflineQueueJob[]): Promise<void> {
  const ids = new Set(dropped.map(({ uuid }) => uuid));
  const isDropped = ({ uuid }: OfflineQueueJob) => ids.has(uuid);
  return changeQueueHistory((jobs) => (jobs.some(isDropped) ? jobs.filter((job) => !isDropped(job)) : jobs));
}

export const isDone = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.DONE;
export const hasFailed = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.FAILED;
