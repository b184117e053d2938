import { MergedAlert } from '#/core/alerts';
import { rememberText } from '#/core/storage/sourceTexts';
import { reportMessage } from '#/platform/crashReports';

import type { Answer } from './Answer';
import { failureText, sendError, alertUnlessSuppressed } from './failures';
import { refusalText } from './refusalText';
import { SessionExpired } from './SessionExpired';

type Asked = {
  /** The kind of the record that was asked for. */
  record?: string;
  /** The request runs in the background, so no alert says that the record is missing. */
  isBackground?: boolean;
  /** Only the record's number is known, so it may be on another farm. */
  isOnlyIdKnown?: boolean;
};

/** Checks the status. Gives back the answer if its body is to be read, and null after a 404. */
export function checkRequest(
  answer: Response,
  { record, isBackground, isOnlyIdKnown }: Asked = {},
): Response | null {
  const report = () => reportMessage(`status ${answer.status} ${failureText(answer)}`);
  switch (answer.status) {
    case 0:
      report();
      throw answer;
    case 401:
      throw new SessionExpired(answer);
    case 403:
      report();
      return answer;
    case 404:
      report();
      if (isBackground) return null;
      // Merged, because a profile asks for several things of its record at once.
      if (record)
        MergedAlert.show(
          'Failed',
          isOnlyIdKnown
            ? `This ${record} isn't on this farm. It may be on another one, or have been deleted.`
            : `This ${record} doesn't exist any more. Somebody else may have deleted it.`,
        );
      else MergedAlert.show('Failed', 'Sorry, something went wrong');
      return null;
    default:
      return answer;
  }
}

/** Gives back the answer. If the server has crashed, the user is told, unless the caller uses `suppressAlert`. */
export function withCrashAlert<T>(answer: Answer<T>): Answer<T> {
  if (answer.status === 500) alertUnlessSuppressed(answer, () => showCrashAlert(answer));
  return answer;
}

export const crashText = 'sorry unexpected error occurred from internal server error';

/**
 * Tells the user of a crash. The server's message is only shown if it isn't one for developers, which comes with an
 * `exception` or is the standard text.
 */
export function showCrashAlert({ data }: Answer<unknown>): void {
  const isCrash = 'exception' in Object(data) || Object(data).message === 'Server Error';
  const reason = isCrash ? undefined : refusalText({ status: 500, ok: false, data });
  MergedAlert.show('Failed', reason || crashText);
}

/** The parsed body, or with `withStatus` the body beside whether the server accepted. A page is a failure. */
export async function parseJSON(
  answer: Response | null,
  withStatus = false,
  sentBody = '',
  address = '',
): Promise<unknown> {
  if (!answer) return null;
  if (isJson(answer)) return readJson(answer, withStatus);
  if (!isPage(answer)) return null;
  const page = await textOf(answer);
  if (!page) return { status: answer.ok };
  void sendError(page, sentBody, address, answer);
  throw answer;
}

/** The parsed body, or the text of a page. */
export async function parseHtml(answer: Response | null, withStatus = false): Promise<unknown> {
  if (!answer) return null;
  if (isJson(answer)) return readJson(answer, withStatus);
  return isPage(answer) ? textOf(answer) : null;
}

const contentType = (answer: Response) => answer.headers.get('content-type') ?? '';
const isJson = (answer: Response) => contentType(answer).includes('application/json');
const isPage = (answer: Response) => contentType(answer).includes('text/html; charset=UTF-8');

async function readJson(answer: Response, withStatus: boolean): Promise<unknown> {
  const text = await textOf(answer);
  // Some servers declare a body where there is none.
  const data: unknown = answer.ok && !text ? null : JSON.parse(text);
  rememberText(data, text);
  return withStatus ? { status: answer.ok, data } : data;
}

async function textOf(answer: Response): Promise<string> {
  try {
    return await answer.text();
  } catch (cause) {
    // The connection was lost, or the time ran out, in the middle of the body.
    throw new Error('Network request failed', { cause });
  }
}
