import { AppEventBus, EventSubscription } from '#/core/events';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { withLock } from '#/core/records/withLock';
import { deviceStorage } from '#/core/storage/deviceStorage';
import { inOneTab } from '#/platform/acrossTabs';
import { migrateJob } from './migrateJob';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

export const queueKey = 'queue_history4';

/** Runs `change` while no other change of this name runs, in any tab. */
export const withCrossTabLock = <Result>(name: string, change: () => Promise<Result>): Promise<Result> =>
  withLock(name, () => inOneTab(name, change));

/** The lock that keeps the work on one task in order (`withCrossTabLock`). A job without a task waits for no other. */
export const lockNameOf = ({ id, uuid }: Pick<OfflineQueueJob, 'id'> & { uuid?: string }) =>
  `work on ${id ?? uuid}`;

/**
 * All jobs on the device, oldest first, with the unsent ones of other accounts; null when there are none. Read anew
 * each time, because another tab may have changed them.
 */
export async function getQueueHistory(): Promise<OfflineQueueJob[] | null> {
  const text = await deviceStorage.get(queueKey);
  if (!text) return null;
  try {
    return (JSON.parse(text) as OfflineQueueJob[]).map(migrateJob);
  } catch {
    return null;
  }
}

/** Changes the history, one change at a time, and resolves when it is stored. The same list again isn't written. */
export const changeQueueHistory = (change: (jobs: OfflineQueueJob[]) => OfflineQueueJob[]): Promise<void> =>
  withCrossTabLock(queueKey, async () => {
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

/** The jobs that make no sense without this one: a birth is followed by the "Task Done" of its task. */
export const followersOf = ({ type, id }: OfflineQueueJob, jobs: readonly OfflineQueueJob[]) =>
  type === OFFLINETYPE.LITTERBORN
    ? jobs.filter((job) => job.type === OFFLINETYPE.TASKDONE && job.id === id && !isDone(job))
    : [];

/**
 * The job that is sent next of those on one task. What failed for good waits for the user, and holds up only what makes
 * no sense without it.
 */
export function nextOf(line: readonly OfflineQueueJob[]): OfflineQueueJob | undefined {
  const held = line.filter(hasFailed).flatMap((failed) => followersOf(failed, line));
  return line.find((job) => !hasFailed(job) && !held.includes(job));
}

export const discardJob = (job: OfflineQueueJob): Promise<void> =>
  changeQueueHistory((jobs) => {
    const followers = followersOf(job, jobs);
    return jobs.filter((one) => one.uuid !== job.uuid && !followers.includes(one));
  });

/** Edits of one record are joined. Of all other work the newest counts. */
export const isEdit = ({ params }: OfflineQueueJob) => 'edit' in Object(params);
export const isDone = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.DONE;
export const hasFailed = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.FAILED;
/** Whether the job waits for an answer, and not because it was refused: a refusal uses up a run and removes `sent`. */
export const isUnanswered = (job: OfflineQueueJob) =>
  !hasFailed(job) && (job.attempt === 3 || Boolean(job.sent));
