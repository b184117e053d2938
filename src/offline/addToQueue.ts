import type { Id } from '#/api/records';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { changeQueueHistory, isPending } from './queueHistory';

/** Keeps work for the time when the server can be reached. Nobody needs to wait for it. */
export function addToQueue<Type extends OFFLINETYPE>(
  url: string,
  type: Type,
  id: Id | null,
  params: OfflineWork[Type],
  extra: unknown = null,
): Promise<void> {
  const status = QUEUESTATUSENUM.PENDING;
  return addUpdateQueueHistory({
    uuid: uuid(),
    id,
    url,
    type,
    params,
    extra,
    attempt: 3,
    status,
    reason: '',
  });
}

/** Stores a job, in place of the waiting ones that it makes superfluous. */
export const addUpdateQueueHistory = (job: OfflineQueueJob) =>
  changeQueueHistory((jobs) => withJob(jobs, job));

const changesOfTask: readonly OFFLINETYPE[] = [OFFLINETYPE.EDIT, OFFLINETYPE.TASKDONE];

/** Newer work counts in place of older work of its own kind; of a deleted task no change counts. */
function replaces(job: OfflineQueueJob, other: OfflineQueueJob) {
  const isDeletion = job.type === OFFLINETYPE.TASKDELETE;
  return (
    waitsForSameTask(job, other) &&
    (job.type === other.type || (isDeletion && changesOfTask.includes(other.type)))
  );
}

const waitsForSameTask = (job: OfflineQueueJob, other: OfflineQueueJob) =>
  isPending(other) && other.id !== null && other.id === job.id;

/** The new job takes the place of the old one, but never overtakes what the user did on that task in between. */
function withJob(jobs: OfflineQueueJob[], job: OfflineQueueJob) {
  const place = jobs.findIndex((other) => replaces(job, other));
  if (place < 0) return [...jobs, job];
  const others = jobs.filter((other) => !replaces(job, other));
  const last = others.findLastIndex((other) => waitsForSameTask(job, other));
  others.splice(Math.max(place, last + 1), 0, job);
  return others;
}

/** Version 4. The browser's own is missing from pages that came over plain HTTP. */
function uuid() {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor(Math.random() * 16);
    return (letter === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
}
