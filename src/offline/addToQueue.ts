import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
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

/** Stores a job, in place of the waiting one that it makes superfluous. */
export const addUpdateQueueHistory = (job: OfflineQueueJob) =>
  changeQueueHistory((jobs) => withJob(jobs, job));

const taskStates: readonly OFFLINETYPE[] = [OFFLINETYPE.EDIT, OFFLINETYPE.TASKDONE, OFFLINETYPE.TASKDELETE];

/** The last word on a task itself counts; other work is only replaced by newer work of its own kind. */
function replaces(job: OfflineQueueJob, other: OfflineQueueJob) {
  const isSameKind =
    job.type === other.type || (taskStates.includes(job.type) && taskStates.includes(other.type));
  return isSameKind && waitsForSameTask(job, other);
}

const waitsForSameTask = (job: OfflineQueueJob, other: OfflineQueueJob) =>
  isPending(other) && other.id !== null && other.id === job.id;

/** The new job takes the place of the old one, but never overtakes what the user did on that task in between. */
function withJob(jobs: OfflineQueueJob[], job: OfflineQueueJob) {
  const place = jobs.findIndex((other) => replaces(job, other));
  const replaced = jobs[place];
  if (!replaced) return [...jobs, job];
  const others = jobs.filter((other) => other !== replaced);
  const last = others.findLastIndex((other) => waitsForSameTask(job, other));
  others.splice(Math.max(place, last + 1), 0, withWorkOf(replaced, job));
  return others;
}

/** That a task is done, and what was typed into it, are work of two kinds: one job takes both to the server. */
function withWorkOf(replaced: OfflineQueueJob, job: OfflineQueueJob): OfflineQueueJob {
  const done = [job, replaced].find(isTaskDone);
  const edit = editIn(job) ?? editIn(replaced);
  if (job.type === OFFLINETYPE.TASKDELETE || !done || !edit) return job;
  return { ...job, type: done.type, url: done.url, params: { ...done.params, edit } };
}

const isTaskDone = (job: OfflineQueueJob): job is OfflineQueueJob<'Task Done'> =>
  job.type === OFFLINETYPE.TASKDONE;

function editIn(job: OfflineQueueJob): Task | undefined {
  if (isTaskDone(job)) return job.params.edit;
  return job.type === OFFLINETYPE.EDIT ? (job.params as Task) : undefined;
}

/** Version 4. The browser's own is missing from pages that came over plain HTTP. */
function uuid() {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor(Math.random() * 16);
    return (letter === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
}
