import { AppCustomAlert, MergedAlert } from '#/core/alerts';
import { readSettings } from '#/core/settings/currentSettings';
import { reportMessage } from '#/platform/crashReports';

import { isNetworkFailure } from './isNetworkFailure';
import { isSessionExpired } from './SessionExpired';
import { withoutTexts } from './withoutTexts';

/** What a crash report calls a failure. It holds no page and no query: both may repeat what was entered. */
export function failureText(failure: unknown): string {
  if (isAnswer(failure)) return `${failure.status} ${withoutQuery(failure.url ?? '')}`;
  // Browsers quote the answer that they couldn't read.
  if (failure instanceof SyntaxError) return failure.name;
  return String(failure);
}

const withoutQuery = (address: string) => address.split('?', 1).join();

function isAnswer(failure: unknown): failure is Response {
  return typeof failure === 'object' && failure !== null && 'headers' in failure;
}

const quiet = new WeakSet<object>();

/**
 * Whoever gets a failure, or an answer with status 500, and knows better what to tell the user says so at once, such as
 * for work that stays on the device.
 */
export const keepQuiet = (outcome: unknown) => void quiet.add(Object(outcome));

/** Whoever has asked gets the outcome first. */
export const tellUnlessQuiet = (outcome: object, tell: () => void) =>
  void setTimeout(() => quiet.has(outcome) || tell());

const reportFailure = (failure: unknown) => reportMessage(`catch from api main ${failureText(failure)}`);

/** Every failed request ends here: tells the user, reports, and throws the failure again. */
export async function errorData(error: unknown, isSilent = false): Promise<never> {
  if (isNetworkFailure(error)) {
    if (isSilent) throw error;
    // Requests that have waited together for the server's farm fail with one error. Each tells of its own.
    const failure = new Error('Network request failed', { cause: error });
    tellUnlessQuiet(failure, () => {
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
  // That leads to the sign-in, and the user has to know why.
  if (isSessionExpired(error)) tell();
  else tellUnlessQuiet(Object(error), tell);
  reportFailure(error);
  throw error;
}

/** A request that nobody waits for fails without a word. Who waits for it after all tells of this failure. */
export function failQuietly(error: unknown): never {
  keepQuiet(error);
  if (isNetworkFailure(error) || isSessionExpired(error)) throw error;
  throw new Error('API request failed. Please try again later.', { cause: error });
}

/** Reports a page that the server sent in place of data, and what it was asked. */
export async function sendError(page: string, param = '', address = '', failure = {}): Promise<void> {
  const settings = await readSettings();
  if (!settings || page.length < 2 || address.split('/').at(-1) === 'weigh') return;
  tellUnlessQuiet(failure, () =>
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
