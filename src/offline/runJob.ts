import type { Answer } from '#/core/requests/Answer';
import { markKept } from '#/core/requests/failures';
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

/** Sends one job and writes down how it went: the app may be closed any moment. */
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
    const answer = await kind.send(params);
    if (outcomeOf(type, answer) !== 'refused') return answer;
    return answers[await kind.find(params).catch(() => 'nothing' as const)] ?? answer;
  } catch (error) {
    markKept(error);
    // An error page comes as its whole text.
    return answerOf(503, error instanceof Error ? error.message : 'The server sent an error page.');
  }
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
