import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { afterRun, type Outcome } from './afterRun';
import { isJudged } from './isJudged';
import type { OFFLINETYPE, OfflineQueueJob } from './OfflineQueueJob';
import { changeJob } from './queueHistory';
import { queueKinds } from './queueKinds';

/** Sends one job, tells the user how it went, and writes it down at once: the app may be closed any moment. */
export async function runJob<Type extends OFFLINETYPE>(job: OfflineQueueJob<Type>): Promise<void> {
  const { success, refusal, isDone, send } = queueKinds[job.type];
  const finish = (outcome: Outcome, reason?: string) =>
    changeJob(job, (stored) => afterRun[outcome](stored, reason));
  // Before it leaves: whoever finds the job after a sudden end must know that the server may have it.
  await changeJob(job, ({ unanswered = 0 }) => ({ unanswered: unanswered + 1 }));
  let answer: Answer<unknown> | null;
  try {
    answer = job.unanswered && (await isDone(job.params)) ? null : await send(job.params);
  } catch (error) {
    return finish('unanswered', failureText(error));
  }
  const outcome = answer ? outcomeOf(job.type, answer) : 'accepted';
  await finish(outcome, answer ? refusalText(answer) : undefined);
  // Without an answer it is tried again by itself, for as long as the server is down.
  if (outcome === 'accepted') AppAlert.show('Success', success);
  else if (outcome === 'refused') alertRefusal(answer, refusal);
}

/** What the server has made of work of this kind. */
export function outcomeOf(type: OFFLINETYPE, answer: Answer<unknown>): Outcome {
  const { proof } = queueKinds[type];
  if (!isJudged(answer)) return 'unanswered';
  if (isRefused(answer)) return 'refused';
  const isProven = !proof || answer.status === 204 || (answer.data as Record<string, unknown>)[proof];
  return isProven ? 'accepted' : 'refused';
}

/** An error page comes as its whole text. */
const failureText = (error: unknown) =>
  error instanceof Error ? error.message : 'The server sent an error page.';
