import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { isLockHeld } from '#/core/records/withLock';
import { crashText, showCrashAlert } from '#/core/requests/reading';
import { joinWork, storeJob, queuedAnswer } from './addToQueue';
import type { OFFLINETYPE, OfflineQueueJob, SendOrQueue } from './OfflineQueueJob';
import { executeQueue } from './queue';
import {
  followersOf,
  hasFailed,
  isEdit,
  withCrossTabLock,
  isUnanswered,
  lockNameOf,
  nextOf,
  replaceJob,
} from './queueHistory';
import { queueKinds } from './queueKinds';
import { refusalOf, runJob } from './runJob';
import { sendUnqueued } from './sendUnqueued';
import { unsentJobs } from './unsentJobs';

const withoutEntries: readonly OFFLINETYPE[] = ['Task Done', 'Task Delete', 'Schedule Breed Missed'];

/** Sends work that the device has no room to store. If that fails, the user learns it at once. */
const sendUnstored: SendOrQueue = async (_url, type, task, params) => ({
  ...(await sendUnqueued(task?.id ?? null, { type, params }, () => queueKinds[type].send(params))),
  isWaiting: false,
});

/** Work that makes superfluous what was done before on its task or breeding. */
const endings: readonly OFFLINETYPE[] = ['Task Delete', 'Schedule Breed Missed'];

/**
 * Leaves a job to the user, with its `own` entries. What it has replaced goes on waiting: edits, to which it has only
 * added its own, and whatever an ending was to make superfluous. Of all other work the newer counts.
 */
function setAside(job: OfflineQueueJob, own: unknown, replaced: readonly OfflineQueueJob[]) {
  const earlierTries = replaced.filter((one) => one.type === job.type && hasFailed(one));
  const params = joinWork([...earlierTries.map((one) => one.params), own]);
  const waiting = replaced
    .filter((one) => !earlierTries.includes(one))
    .filter((one) => endings.includes(job.type) || isEdit(one))
    // The server may have got them with this job, so it is asked first.
    .map((one) => ({ ...one, sent: one.sent ?? one.params }));
  return [...waiting, { ...job, params, attempt: 0, status: QUEUESTATUSENUM.FAILED }] as OfflineQueueJob[];
}

/**
 * Stores a job and sends it at once. Without an answer it waits in the queue. If the server refuses it or crashes, the
 * form gets the answer, and the jobs that this one has replaced return to the queue.
 */
export const sendWork: SendOrQueue = async (...work) => {
  const kept = await storeJob(...work).catch(() => null);
  if (!kept) return sendUnstored(...work);
  const { job, replaced } = kept;
  // Older work on the task goes first: `executeQueue` sends both in order. Refused work doesn't hold this job up,
  // unless it is a birth and this job closes its task.
  const line = (await unsentJobs()).filter((one) => lockNameOf(one) === lockNameOf(job));
  const next = nextOf(line);
  const isBehind = next && next.uuid !== job.uuid && isUnanswered(next);
  const isFollowing = isBehind || line.some((one) => followersOf(one, [job]).length > 0);
  if (isFollowing || [job, ...replaced].some((one) => isLockHeld(lockNameOf(one)))) {
    void executeQueue();
    return queuedAnswer();
  }
  return withCrossTabLock(lockNameOf(job), async () => {
    const { answer, outcome } = await runJob(job);
    const isCrash = answer.status === 500;
    const isLeft = work[4]?.isLeft?.();
    if (outcome === 'unanswered' && (!isCrash || isLeft)) return queuedAnswer();
    if (outcome === 'refused' && isLeft) {
      // The form is closed, so its entries wait in the Queue History to be corrected.
      await replaceJob(job, (stored) => setAside(stored, work[3], replaced));
      return { ...answer, ok: false, data: { message: refusalOf(job, answer) }, isWaiting: false };
    }
    if (isCrash) showCrashAlert(answer);
    const isOver = outcome === 'accepted' || outcome === 'gone';
    // A job that the server may have stays in the queue: the next "Save" looks for it first.
    await replaceJob(job, (stored) => {
      if (isOver) return [];
      if (!stored.sent) return replaced;
      return setAside({ ...stored, reason: stored.reason || JSON.stringify(crashText) }, work[3], replaced);
    });
    // The record is gone, so work without entries counts as done. A form must not call its entries saved.
    if (outcome === 'gone' && withoutEntries.includes(job.type))
      return { status: 204, ok: true, data: null, isWaiting: false };
    return { ...answer, ok: outcome === 'accepted', isWaiting: false };
  });
};
