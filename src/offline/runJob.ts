import type { Answer } from '#/core/requests/Answer';
import { keepQuiet } from '#/core/requests/failures';
import { isJudged } from '#/core/requests/isJudged';
import { isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { askSo } from '#/core/requests/send';
import { afterRun, type Outcome } from './afterRun';
import { jobName } from './jobName';
import type { OFFLINETYPE, OfflineQueueJob } from './OfflineQueueJob';
import { changeJob, getQueueHistory } from './queueHistory';
import { queueKinds } from './queueKinds';
import { isOnOwnFarm } from './farm/toOwnFarm';

const answerOf = (status: number, message: string) => ({ status, ok: status < 300, data: { message } });
/** What a trace of the work on the server says in place of an answer. */
const answers = {
  all: { status: 204, ok: true, data: null },
  differs: answerOf(409, 'The server already has this, with other entries. Correct them there.'),
  'no record': answerOf(404, 'What this belongs to no longer exists.'),
  nothing: null,
};

/** Why work that is in no form any more wasn't accepted, and which work that was. */
export function refusalOf(job: OfflineQueueJob, answer: Answer<unknown>): string {
  const { refusal = 'API request failed. Please try again later.' } = queueKinds[job.type];
  return `${refusalText(answer) ?? refusal}\n\n${jobName(job)}`;
}

/**
 * Sends one job and writes down how it went: the app may be closed any moment. The user doesn't hear of a server that is
 * down or fails: most runs nobody has asked for.
 */
export async function runJob(job: OfflineQueueJob): Promise<{ answer: Answer<unknown>; outcome: Outcome }> {
  let answer = await send(job);
  // The client has asked twice. In between, another device may have moved the account to a farm that never had the record.
  if (answer.status === 404) answer = (await isOnOwnFarm()) ? await send(job, true) : answerOf(503, '');
  const outcome = outcomeOf(job.type, answer);
  await changeJob(job, (stored) => afterRun[outcome](stored, refusalText(answer)));
  return { answer, outcome };
}

/** Sends the work, unless the server has it from a run whose answer was lost, or by another hand. */
async function send<Type extends OFFLINETYPE>(
  job: OfflineQueueJob<Type>,
  isDoubted = false,
): Promise<Answer<unknown>> {
  const { type, params, sent } = job;
  const kind = queueKinds[type];
  // Before it leaves: whoever finds the job after a sudden end must know that the server may have it.
  await changeJob(job, (stored) => ({ sent: stored.sent ?? params, tries: (stored.tries ?? 0) + 1 }));
  try {
    // The user has heard of a missing record once.
    const find = () => askSo({ isForLater: isDoubted }, () => kind.find(params, sent ?? params));
    const known = sent || isDoubted ? answers[await find()] : null;
    if (known) return known;
    if (sent) {
      // Whoever has discarded or corrected it meanwhile doesn't want it sent.
      if (!(await getQueueHistory())?.some(({ uuid }) => uuid === job.uuid)) return answerOf(503, '');
      await changeJob(job, () => ({ sent: params }));
    }
    const answer = await kind.send(params).catch(answerIn);
    keepQuiet(answer);
    const isCrash = answer.status === 500;
    if (!isCrash && outcomeOf(type, answer) !== 'refused') return answer;
    // The server may have done it all the same, before it crashed or in an earlier run.
    const trace = await kind
      .find(params, isCrash ? params : undefined)
      .catch((error) => void answerIn(error));
    if (trace === 'nothing') await changeJob(job, () => ({ sent: undefined }));
    return (trace && answers[trace]) ?? answer;
  } catch (error) {
    return answerIn(error);
  }
}

/** What a failed request tells: that the server has crashed, or else that nobody has answered. */
function answerIn(error: unknown): Answer<unknown> {
  keepQuiet(error);
  const { status, message = 'The server did not answer.' } = Object(error);
  return status === 500 ? { status, ok: false, data: null } : answerOf(503, message);
}

/** What the server has made of work of this kind. */
function outcomeOf(type: OFFLINETYPE, answer: Answer<unknown>): Outcome {
  const { proof, outlives } = queueKinds[type];
  if (!isJudged(answer)) return 'unanswered';
  if (answer.status === answers.differs.status) return 'differs';
  if (answer.status === 404 && !outlives) return 'gone';
  const isProven = !proof || answer.status === 204 || (answer.data as Record<string, unknown>)?.[proof];
  return isRefused(answer) || !isProven ? 'refused' : 'accepted';
}
