import { differs } from '#/core/records/createOnce';
import { type Answer, refused } from '#/core/requests/Answer';
import { suppressAlert } from '#/core/requests/failures';
import { isProcessed } from '#/core/requests/isProcessed';
import { isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { withRequestOptions } from '#/core/requests/send';
import { afterRun, type Outcome } from './afterRun';
import { jobName } from './jobName';
import type { OFFLINETYPE, OfflineQueueJob } from './OfflineQueueJob';
import { changeJob, getQueueHistory } from './queueHistory';
import { queueKinds } from './queueKinds';
import { activateOwnFarm } from './farm/switchToOwnFarm';

/** The answer that each result of `find` stands for. */
const answers = {
  all: { status: 204, ok: true, data: null },
  differs,
  'no record': refused(404, 'What this belongs to no longer exists.'),
  nothing: null,
};

/** The message about a refusal when no form is open: the reason, and the name of the work. */
export function refusalOf(job: OfflineQueueJob, answer: Answer<unknown>): string {
  const { refusal = 'API request failed. Please try again later.' } = queueKinds[job.type];
  return `${refusalText(answer) ?? refusal}\n\n${jobName(job)}`;
}

/**
 * Sends one job and stores the outcome at once, since the app may be closed any moment. No alert tells of a server that
 * is down or crashes, because most runs start by themselves.
 */
export async function runJob(job: OfflineQueueJob): Promise<{ answer: Answer<unknown>; outcome: Outcome }> {
  let answer = await send(job);
  // Another device may have switched the account to a farm without this record, even since the client's own check. So
  // the work is tried again after a new check.
  if (answer.status === 404) answer = (await activateOwnFarm()) ? await send(job, true) : refused(503, '');
  const outcome = outcomeOf(job.type, answer);
  await changeJob(job, (stored) => afterRun[outcome](stored, refusalText(answer)));
  return { answer, outcome };
}

/**
 * Sends the work, unless the server already has it, since the answer to an earlier run may have been lost. `isDoubted`
 * means that the server has just answered 404, and may have been on another farm.
 */
async function send<Type extends OFFLINETYPE>(
  job: OfflineQueueJob<Type>,
  isDoubted = false,
): Promise<Answer<unknown>> {
  const { type, params, sent } = job;
  const kind = queueKinds[type];
  // Stored before the request: if the app is closed now, the next run has to look for the work on the server.
  await changeJob(job, (stored) => ({ sent: stored.sent ?? params, tries: (stored.tries ?? 0) + 1 }));
  try {
    // After a 404 the user already knows that the record is missing.
    const find = () =>
      withRequestOptions({ isBackground: isDoubted }, () => kind.find(params, sent ?? params));
    const known = sent || isDoubted ? answers[await find()] : null;
    if (known) return known;
    if (sent) {
      // The user may have discarded or corrected the job while the server was asked about it.
      if (!(await getQueueHistory())?.some(({ uuid }) => uuid === job.uuid)) return refused(503, '');
      await changeJob(job, () => ({ sent: params }));
    }
    const answer = await kind.send(params).catch(answerIn);
    suppressAlert(answer);
    const isCrash = answer.status === 500;
    if (!isCrash && outcomeOf(type, answer) !== 'refused') return answer;
    // The server may have done the work before it crashed, or in an earlier run, and refuse it now for that reason.
    // After a refusal `find` gets no `sent`: a closed task doesn't prove that this pregnancy check was saved.
    const trace = await kind
      .find(params, isCrash ? params : undefined)
      .catch((error) => void answerIn(error));
    if (trace === 'nothing') await changeJob(job, () => ({ sent: undefined }));
    return (trace && answers[trace]) ?? answer;
  } catch (error) {
    return answerIn(error);
  }
}

/** Turns a failed request into an answer: 500 after a crash, otherwise 503. */
function answerIn(error: unknown): Answer<unknown> {
  suppressAlert(error);
  // A question before the work, such as the one about the farm, fails with the crash as its cause.
  const { cause, status = Object(cause).status, message = 'The server did not answer.' } = Object(error);
  return status === 500 ? { status, ok: false, data: null } : refused(503, message);
}

function outcomeOf(type: OFFLINETYPE, answer: Answer<unknown>): Outcome {
  const { proof, outlives } = queueKinds[type];
  if (!isProcessed(answer)) return 'unanswered';
  if (answer.status === answers.differs.status) return 'differs';
  if (answer.status === 404 && !outlives) return 'gone';
  const isProven = !proof || answer.status === 204 || (answer.data as Record<string, unknown>)?.[proof];
  return isRefused(answer) || !isProven ? 'refused' : 'accepted';
}
