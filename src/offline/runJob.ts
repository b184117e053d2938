import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { isJudged } from '#/core/requests/isJudged';
import { isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { afterRun, type Outcome } from './afterRun';
import { jobName } from './jobName';
import type { OFFLINETYPE, OfflineQueueJob } from './OfflineQueueJob';
import { changeJob } from './queueHistory';
import { queueKinds } from './queueKinds';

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

/** Sends one job of the queue, tells the user how it went, and writes it down: the app may be closed any moment. */
export async function runJob(job: OfflineQueueJob, isOnOwnFarm: () => Promise<boolean>): Promise<void> {
  const { success, outlives } = queueKinds[job.type];
  let answer = await sendJob(job);
  // Another device may just have moved the account to a farm that never had the record.
  if (answer.status === 404) answer = (await isOnOwnFarm()) ? await sendJob(job) : answerOf(503, '');
  const isGone = answer.status === 404 && !outlives;
  const outcome = isGone ? 'accepted' : outcomeOf(job.type, answer);
  await changeJob(job, (stored) => afterRun[outcome](stored, refusalText(answer)));
  // Without an answer it is tried again by itself, for as long as the server is down.
  if (outcome === 'refused' || outcome === 'differs') AppAlert.show('Failed', refusalOf(job, answer));
  else if (outcome === 'accepted' && !isGone) AppAlert.show('Success', success);
}

/** Sends the work, unless the server has it from a run whose answer was lost, or by another hand. */
export async function sendJob<Type extends OFFLINETYPE>(
  job: OfflineQueueJob<Type>,
): Promise<Answer<unknown>> {
  const { type, params, sent, unanswered } = job;
  const { find, send } = queueKinds[type];
  // Before it leaves: whoever finds the job after a sudden end must know that the server may have it.
  await changeJob(job, ({ unanswered: runs = 0 }) => ({ unanswered: runs + 1 }));
  try {
    const known = unanswered ? answers[await find(params, sent ?? params)] : null;
    if (known) return known;
    if (sent) await changeJob(job, () => ({ sent: undefined }));
    const answer = await send(params);
    if (outcomeOf(type, answer) !== 'refused') return answer;
    return answers[await find(params).catch(() => 'nothing' as const)] ?? answer;
  } catch (error) {
    // An error page comes as its whole text.
    return answerOf(503, error instanceof Error ? error.message : 'The server sent an error page.');
  }
}

/** What the server has made of work of this kind. */
export function outcomeOf(type: OFFLINETYPE, answer: Answer<unknown>): Outcome {
  const { proof } = queueKinds[type];
  if (!isJudged(answer)) return 'unanswered';
  if (answer.status === answers.differs.status) return 'differs';
  const isProven = !proof || answer.status === 204 || (answer.data as Record<string, unknown>)?.[proof];
  return isRefused(answer) || !isProven ? 'refused' : 'accepted';
}
