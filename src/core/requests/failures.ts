import { AppCustomAlert, MergedAlert } from '#/core/alerts';
import { readSettings } from '#/core/settings/currentSettings';
import { reportMessage } from '#/platform/crashReports';

import { isNetworkFailure } from './isNetworkFailure';
import { isSessionExpired } from './SessionExpired';
import { withoutTexts } from './withoutTexts';

/** The text for a failure in crash reports. It leaves out pages and queries, which may repeat what the user entered. */
export function failureText(failure: unknown): string {
  if (isAnswer(failure)) return `${failure.status} ${withoutQuery(failure.url ?? '')}`;
  // Its message may quote the answer that couldn't be parsed.
  if (failure instanceof SyntaxError) return failure.name;
  return String(failure);
}

const withoutQuery = (address: string) => address.split('?', 1).join();

function isAnswer(failure: unknown): failure is Response {
  return typeof failure === 'object' && failure !== null && 'headers' in failure;
}

const quiet = new WeakSet<object>();

/**
 * Suppresses the client's alert about this failure, or about this answer with status 500. Call it at once, when the
 * user is told something better, such as that the work is stored on the device.
 */
export const suppressAlert = (outcome: unknown) => void quiet.add(Object(outcome));

/** Waits one turn of the event loop, so that the caller can call `suppressAlert` first. */
export const alertUnlessSuppressed = (outcome: object, tell: () => void) =>
  void setTimeout(() => quiet.has(outcome) || tell());

const reportFailure = (failure: unknown) => reportMessage(`catch from api main ${failureText(failure)}`);

/** Every failed request ends here: tells the user, reports, and throws the failure again. */
export async function errorData(error: unknown, isSilent = false): Promise<never> {
  if (isNetworkFailure(error)) {
    if (isSilent) throw error;
    // Requests that waited for one check of the farm share its error. Each gets its own, as `suppressAlert` marks it.
    const failure = new Error('Network request failed', { cause: error });
    alertUnlessSuppressed(failure, () => {
      MergedAlert.show(
        '',
        'Unable to connect to the internet. Please check your network connection and try again later.',
      );
      reportFailure(error);
    });
    throw failure;
  }
  const { message } = (error ?? {}) as { message?: string };
  const tell = () =>
    message
      ? MergedAlert.show('Failed', message)
      : MergedAlert.show('Failed Request', 'API request failed. Please try again later.');
  // An ended session leads to the sign-in, and the user has to know why. So this alert can't be suppressed.
  if (isSessionExpired(error)) tell();
  else alertUnlessSuppressed(Object(error), tell);
  reportFailure(error);
  throw error;
}

/** Rejects without an alert, for background requests. Callers that show the failure after all use its message. */
export function failSilently(error: unknown): never {
  suppressAlert(error);
  if (isNetworkFailure(error) || isSessionExpired(error)) throw error;
  throw new Error('API request failed. Please try again later.', { cause: error });
}

/** Reports a page that the server sent in place of data, and what it was asked. */
export async function sendError(page: string, param = '', address = '', failure = {}): Promise<void> {
  const settings = await readSettings();
  if (!settings || page.length < 2 || address.split('/').at(-1) === 'weigh') return;
  alertUnlessSuppressed(failure, () =>
    AppCustomAlert.show('', 'Something went wrong. We have notified the developers'),
  );
  const record = {
    userId: settings.user?.id,
    uri: withoutQuery(address),
    param: param && JSON.stringify(withoutTexts(JSON.parse(param))),
    response: withoutTexts(page),
  };
  reportMessage(JSON.stringify(record), { myExtra: record });
}
