import type { Question, ReadAnswer } from './answerReader';
import { apiBaseUri } from './buildSettings';
import { isPageLeft } from './holdPage.web';

/** Holds the mark of an answer, by which it is known when it comes again. */
export const markHeader = 'answer-mark';

/**
 * The browser's HTTP client. Cookies go to the app's own server only: others, such as the image host,
 * refuse a request that carries them. Nothing comes from the browser's cache, since some requests that
 * change a record are GETs.
 * With the mark of the last answer, or an empty one, the same answer comes again without its content.
 */
export async function platformFetch(
  address: string,
  { signal, ...others }: RequestInit = {},
  knownMark?: string,
): Promise<Response> {
  // The session may be in another farm or account by now.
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

/** A herd's list would hold up a slow phone while it arrives, even if nobody reads it. So it arrives beside the page. */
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
    // Crash reports name it.
    return Object.defineProperty(response, 'url', { value: question.address });
  } finally {
    reader.terminate();
  }
}

/** A browser keeps the cookie to itself, so any answer to a sign-in stands for one. */
export function signInCookie(answer: Response): string | null {
  return answer.headers.get('set-cookie') ?? 'kept=by-the-browser';
}

/** A page can't touch the sign-in cookie; the server replaces it at the next sign-in. */
export async function clearCookies(): Promise<void> {}
