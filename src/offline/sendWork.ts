import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { isChanging } from '#/core/records/inTurn';
import { tellCrash } from '#/core/requests/reading';
import { keepJob, waits } from './addToQueue';
import type { HandOver, OFFLINETYPE } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { changeJob, followersOf, inLine, isUnheard, lineOf, replaceJob } from './queueHistory';
import { queueKinds } from './queueKinds';
import { refusalOf, runJob } from './runJob';
import { sendOver } from './sendOver';
import { unsentJobs } from './unsentJobs';

const withoutEntries: readonly OFFLINETYPE[] = ['Task Done', 'Task Delete', 'Schedule Breed Missed'];

/** A device without room can't keep the work. It still reaches the server, or fails while the user looks on. */
const sendUnkept: HandOver = async (_url, type, task, params) => ({
  ...(await sendOver(task?.id ?? null, { type, params }, () => queueKinds[type].send(params))),
  isWaiting: false,
});

/**
 * Sends work at once. It lies in the queue before it leaves, in the place of what it replaces, and waits there if nobody
 * answers. What the server refuses, or fails at, is given back to the form, and all is as it was.
 */
export const sendWork: HandOver = async (...work) => {
  const kept = await keepJob(...work).catch(() => null);
  if (!kept) return sendUnkept(...work);
  const { job, replaced } = kept;
  // What comes before it waits, or is on its way. Whoever sends that goes on with this.
  const line = (await unsentJobs()).filter((one) => lineOf(one) === lineOf(job));
  const isBehind = line[0]?.uuid !== job.uuid && line.slice(0, 1).some(isUnheard);
  const isFollowing = isBehind || line.some((one) => followersOf(one, [job]).length > 0);
  if (isFollowing || [job, ...replaced].some((one) => isChanging(lineOf(one)))) {
    void executeQueue();
    return waits();
  }
  return inLine(lineOf(job), async () => {
    const { answer, outcome } = await runJob(job);
    const isCrash = answer.status === 500;
    const isLeft = work[4]?.isLeft?.();
    if (outcome === 'unanswered' && (!isCrash || isLeft)) return waits();
    if (outcome === 'refused' && isLeft) {
      // Nobody else has the entries any more. They wait to be corrected in the Queue History.
      await changeJob(job, () => ({ attempt: 0, status: QUEUESTATUSENUM.FAILED }));
      return { ...answer, ok: false, data: { message: refusalOf(job, answer) }, isWaiting: false };
    }
    if (isCrash) tellCrash(answer);
    const isOver = outcome === 'accepted' || outcome === 'gone';
    // What the server may have, or has with other entries, stays: the next "Save" looks for it first.
    await replaceJob(job, (stored) => {
      if (isOver) return [];
      return stored.sent ? [{ ...stored, attempt: 0, status: QUEUESTATUSENUM.FAILED }] : replaced;
    });
    // Nobody needs what was done to a record that is gone. Only a form must not call its entries saved.
    if (outcome === 'gone' && withoutEntries.includes(job.type))
      return { status: 204, ok: true, data: null, isWaiting: false };
    return { ...answer, ok: outcome === 'accepted', isWaiting: false };
  });
};
