import type { Question, ReadAnswer } from './answerReader';
import { apiBaseUri } from './buildSettings';
import { isPageLeft } from './holdPage.web';

/** The header with an answer's mark: a digest of its content, by which the same answer is recognised. */
export const markHeader = 'answer-mark';

/**
 * The browser's HTTP client. Cookies go to the app's own server only: others, such as the image host, refuse a request
 * that carries them. Nothing comes from the browser's cache, since some requests that change a record are GETs.
 * With `knownMark`, even an empty one, the answer gets a mark. If that is the known one, the content is left out.
 */
export async function platformFetch(
  address: string,
  { signal, ...others }: RequestInit = {},
  knownMark?: string,
): Promise<Response> {
  // The session may belong to another farm or account by now, so the request is never sent.
  if (isPageLeft()) return new Promise(() => {});
  const credentials = address.startsWith(apiBaseUri) ? 'include' : 'omit';
  const init: RequestInit = { credentials, cache: 'no-store', ...others };
  try {
    if (knownMark === undefined) return await fetch(address, { ...init, signal });
    return await fetchBeside({ address: new URL(address, location.href).href, init, knownMark }, signal);
  } catch (cause) {
    // Each browser has its own words for a lost connection: "Failed to fetch", "Load failed", ...
    if (signal?.aborted) throw cause;
    throw new Error('Network request failed', { cause });
  }
}

/** Reads the answer in a web worker, because the list of a large herd would block the page on a slow phone. */
async function fetchBeside(question: Question, signal: RequestInit['signal']): Promise<Response> {
  signal?.throwIfAborted();
  const reader = new Worker(new URL('./answerReader', location.href));
  try {
    const answer = await new Promise<ReadAnswer | null>((resolve, reject) => {
      reader.onmessage = ({ data }: MessageEvent<ReadAnswer | null>) => resolve(data);
      reader.onerror = reject;
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      reader.postMessage(question);
    });
    if (!answer) throw new Error('No connection');
    const { status, headers, mark, content } = answer;
    const response = new Response(content, { status, headers: [...headers, [markHeader, mark]] });
    // Crash reports need the address, which a response made here doesn't have.
    return Object.defineProperty(response, 'url', { value: question.address });
  } finally {
    reader.terminate();
  }
}

/** Pages can't read the sign-in cookie, so any answer to a sign-in counts as having one. */
export function signInCookie(answer: Response): string | null {
  return answer.headers.get('set-cookie') ?? 'kept=by-the-browser';
}

/** A page can't touch the sign-in cookie; the server replaces it at the next sign-in. */
export async function clearCookies(): Promise<void> {}
