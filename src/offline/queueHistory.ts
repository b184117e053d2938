import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { jsonEntry } from '#/core/storage/entries';
import type { OfflineQueueJob } from './OfflineQueueJob';

const history = jsonEntry<OfflineQueueJob[]>('queue_history4');

/** Every job since the sign-in, oldest first; null when there was none. */
export const getQueueHistory = history.read;

/** Changes the history without another change in between; resolves when the device has it. */
export const changeQueueHistory = (change: (jobs: OfflineQueueJob[]) => OfflineQueueJob[]) =>
  history.update((jobs) => change(jobs ?? []));

export const isPending = (job: OfflineQueueJob) => job.status === QUEUESTATUSENUM.PENDING;

/** Writes down what became of a job, unless it was replaced meanwhile or the device was emptied. */
function changeJob({ uuid }: OfflineQueueJob, change: (job: OfflineQueueJob) => Partial<OfflineQueueJob>) {
  return history.update(
    (jobs) => jobs && jobs.map((job) => (job.uuid === uuid ? { ...job, ...change(job) } : job)),
  );
}

export const afterSuccessTask = (job: OfflineQueueJob) =>
  changeJob(job, () => ({ status: QUEUESTATUSENUM.DONE, reason: '' }));

/** A job has three runs; one that never reached the server doesn't count. */
export const afterFailedTask = (job: OfflineQueueJob, failure: unknown, isCounted: boolean) =>
  changeJob(job, ({ attempt }) => {
    const left = isCounted ? attempt - 1 : attempt;
    return {
      attempt: left,
      status: left > 0 ? QUEUESTATUSENUM.PENDING : QUEUESTATUSENUM.FAILED,
      reason: JSON.stringify(failure),
    };
  });
