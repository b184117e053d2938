import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { isNetworkFailure } from '#/core/requests/isNetworkFailure';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { afterFailedTask, afterSuccessTask } from './queueHistory';
import { kindOf, type AnyQueueKind } from './queueKinds';

/** Sends one job, tells the user how it went, and writes it down at once: the app may be closed any moment. */
export async function runJob(job: OfflineQueueJob): Promise<void> {
  const kind = kindOf(job.type);
  if (!kind) return;
  let answer: Answer<unknown>;
  try {
    answer = await kind.send(job.params);
  } catch (error) {
    return afterFailedTask(job, failureText(error), !isUnjudged(error));
  }
  if (isAccepted(kind, answer)) {
    await afterSuccessTask(job);
    AppAlert.show('Success', kind.success);
  } else {
    await afterFailedTask(job, refusalText(answer), true);
    alertRefusal(answer, kind.refusal);
  }
}

function isAccepted({ proof }: AnyQueueKind, answer: Answer<unknown>) {
  if (isRefused(answer)) return false;
  if (answer.status === 204) return true;
  // Whatever is no record came from something else than the server, such as a hotel's sign-in page.
  if (typeof answer.data !== 'object' || answer.data === null) return false;
  return !proof || Boolean((answer.data as { success?: unknown; status?: unknown })[proof]);
}

/** Without a network, or when the sign-in has run out, the server has not judged the work. */
const isUnjudged = (error: unknown) => isSessionExpired(error) || isNetworkFailure(error);

/** An error page comes as its whole text. */
function failureText(error: unknown) {
  return error instanceof Error ? error.message : 'The server sent an error page.';
}
