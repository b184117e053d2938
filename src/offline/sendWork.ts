import { isChanging } from '#/core/records/inTurn';
import { whileKept } from '#/core/requests/failures';
import { refusalText } from '#/core/requests/refusalText';
import { keepJob, waiting } from './addToQueue';
import { afterRun } from './afterRun';
import type { HandOver } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { changeJob, followersOf, inLine, lineOf, replaceJob } from './queueHistory';
import { outcomeOf, refusalOf, sendJob } from './runJob';
import { unsentJobs } from './unsentJobs';

/** Leaves the job to the queue. */
function leave() {
  void executeQueue();
  return waiting;
}

/**
 * Sends work at once. It lies in the queue before it leaves, in the place of what it replaces, and waits there if nobody
 * answers. What the server refuses is given back to the form, and all is as it was.
 */
export const sendWork: HandOver = async (...work) => {
  const { job, replaced } = await keepJob(...work);
  // What comes before it waits, or is on its way. Whoever sends that goes on with this.
  const isFollowing = (await unsentJobs()).some((one) => followersOf(one, [job]).length > 0);
  if (isFollowing || [job, ...replaced].some((one) => isChanging(lineOf(one)))) return leave();
  return inLine(lineOf(job), async () => {
    const answer = await whileKept(() => sendJob(job));
    // Its record is gone, or another device has moved the account to another farm. The queue finds out.
    if (answer.status === 404) return leave();
    const outcome = outcomeOf(job.type, answer);
    if (outcome === 'refused' && work[4]?.isLeft?.()) {
      // Nobody else has the entries any more. They wait to be corrected in the Queue History.
      await changeJob(job, (stored) => afterRun.refused({ ...stored, attempt: 1 }, refusalText(answer)));
      return { ...answer, ok: false, data: { message: refusalOf(job, answer) }, isWaiting: false };
    }
    if (outcome === 'accepted' || outcome === 'refused') {
      await replaceJob(job, () => (outcome === 'refused' ? replaced : []));
      return { ...answer, ok: outcome === 'accepted', isWaiting: false };
    }
    await changeJob(job, (stored) => afterRun[outcome](stored, refusalText(answer)));
    return outcome === 'differs' ? { ...answer, isWaiting: false } : waiting;
  });
};
