import { AppEventBus, EventSubscription } from '#/core/events';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { inTurn } from '#/core/records/inTurn';
import { deviceStorage } from '#/core/storage/deviceStorage';
import { inOneTab } from '#/platform/acrossTabs';
import { inNewForm } from './inNewForm';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

export const queueKey = 'queue_history4';

/** Does one thing of this name at a time, in all tabs. */
export const inLine = <Result>(name: string, change: () => Promise<Result>): Promise<Result> =>
  inTurn(name, () => inOneTab(name, change));

/** Jobs without a task wait for no other job: each has a line of its own. */
export const lineOf = ({ id, uuid }: Pick<OfflineQueueJob, 'id'> & { uuid?: string }) =>
  `work on ${id ?? uuid}`;

/** Every job since the sign-in, oldest first; null when there was none. Another tab may have changed it just now. */
export async function getQueueHistory(): Promise<OfflineQueueJob[] | null> {
  const text = await deviceStorage.get(queueKey);
  if (!text) return null;
  try {
    return (JSON.parse(text) as OfflineQueueJob[]).map(inNewForm);
  } catch {
    return null;
  }
}

/**
 * Changes the history without another change in between; resolves when the device has it. A change that gives back the
 * same list writes nothing.
 */
export const changeQueueHistory = (change: (jobs: OfflineQueueJob[]) => OfflineQueueJob[]): Promise<void> =>
  inLine(queueKey, async () => {
    const before = (await getQueueHistory()) ?? [];
    const after = change(before);
    if (after === before) return;
    await deviceStorage.set(queueKey, JSON.stringify(after));
    AppEventBus.publish(EventSubscription.QueueHistory);
  });

/** Puts others in the place of a job, unless it was replaced meanwhile or the device was emptied. */
export const replaceJob = ({ uuid }: OfflineQueueJob, by: (job: OfflineQueueJob) => OfflineQueueJob[]) =>
  changeQueueHistory((jobs) =>
    jobs.some((one) => one.uuid === uuid) ? jobs.flatMap((one) => (one.uuid === uuid ? by(one) : one)) : jobs,
  );

export const changeJob = (job: OfflineQueueJob, change: (job: OfflineQueueJob) => Partial<OfflineQueueJob>) =>
  replaceJob(job, (stored) => [{ ...stored, ...change(stored) }]);

/** A reported birth is followed by the end of the task that asked for it. */
export const followersOf = ({ type, id }: OfflineQueueJob, jobs: readonly OfflineQueueJob[]) =>
  type === OFFLINETYPE.LITTERBORN
    ? jobs.filter((job) => job.type === OFFLINETYPE.TASKDONE && job.id === id && !isDone(job))
    : [];

/** Gives work up, with what follows it. */
export const discardJob = (job: OfflineQueueJob): Promise<void> =>
  changeQueueHistory((jobs) => {
    const followers = followersOf(job, jobs);
    return jobs.filter((one) => one.uuid !== job.uuid && !followers.includes(one));
  });

export const isDone = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.DONE;
export const hasFailed = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.FAILED;
/** Whether it waits because nobody has answered. What was refused waits for the next connection, or for the user. */
export const isUnheard = (job: OfflineQueueJob) =>
  !hasFailed(job) && (job.attempt === 3 || Boolean(job.sent));
