import { AppCustomAlert, MergedAlert } from '#/core/alerts';
import { readSettings } from '#/core/settings/currentSettings';
import { reportMessage } from '#/platform/crashReports';

import { isNetworkFailure } from './isNetworkFailure';
import { withoutTexts } from './withoutTexts';

/** What a crash report calls a failure. It holds no page and no query: both may repeat what was entered. */
export function failureText(failure: unknown): string {
  if (isAnswer(failure)) return `${failure.status} ${withoutQuery(failure.url ?? '')}`;
  // Browsers quote the answer that they couldn't read.
  if (failure instanceof SyntaxError) return failure.name;
  return typeof failure === 'string' ? 'a page in place of data' : String(failure);
}

const withoutQuery = (address: string) => address.split('?', 1).join();

function isAnswer(failure: unknown): failure is Response {
  return typeof failure === 'object' && failure !== null && 'headers' in failure;
}

let keptWork = 0;
const failuresOfKept = new WeakSet<object>();

/** Whoever catches the failure of work that stays on the device says so: a lost connection is no news then. */
export const markKept = (failure: unknown) => void failuresOfKept.add(Object(failure));

/** What is sent by this work stays on the device if nobody answers. */
export async function whileKept<Result>(work: () => Promise<Result>): Promise<Result> {
  keptWork += 1;
  try {
    return await work();
  } catch (failure) {
    markKept(failure);
    throw failure;
  } finally {
    keptWork -= 1;
  }
}

function tellOffline(failure: Error) {
  if (failuresOfKept.has(failure)) return;
  MergedAlert.show(
    '',
    'Unable to connect to the internet. Please check your network connection and try again later.',
  );
  reportFailure(failure.cause);
}

const reportFailure = (failure: unknown) => reportMessage(`catch from api main ${failureText(failure)}`);

/** Every failed request ends here: tells the user, reports, and throws the failure again. */
export async function errorData(error: unknown, isSilent = false): Promise<never> {
  const { message } = (error ?? {}) as { message?: string };
  if (isNetworkFailure(error)) {
    if (isSilent) throw error;
    // Requests that have waited together for the server's farm fail with one error. Each tells of its own.
    const failure = new Error('Network request failed', { cause: error });
    // Another form may fail meanwhile. Whose failure it is shows when it has reached who asked.
    if (keptWork > 0) setTimeout(() => tellOffline(failure));
    else tellOffline(failure);
    throw failure;
  }
  if (message) {
    MergedAlert.show('Failed', message);
  } else {
    MergedAlert.show('Failed Request', 'API request failed. Please try again later.');
  }
  reportFailure(error);
  throw error;
}

/** Reports a page that the server sent in place of data, and what it was asked. */
export async function sendError(page: string, param = '', address = ''): Promise<void> {
  const settings = await readSettings();
  if (!settings || page.length < 2 || address.split('/').at(-1) === 'weigh') return;
  AppCustomAlert.show('', 'Something went wrong. We have notified the developers');
  const record = {
    userId: settings.user?.id,
    uri: withoutQuery(address),
    param: param && JSON.stringify(withoutTexts(JSON.parse(param))),
    response: withoutTexts(page),
  };
  reportMessage(JSON.stringify(record), { myExtra: record });
}
