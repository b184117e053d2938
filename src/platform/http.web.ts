import { apiBaseUri } from './buildSettings';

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
  init: RequestInit = {},
  knownMark?: string,
): Promise<Response> {
  const credentials = address.startsWith(apiBaseUri) ? 'include' : 'omit';
  try {
    const answer = await fetch(address, { credentials, cache: 'no-store', ...init });
    return knownMark === undefined || !answer.ok ? answer : await ifNew(answer, knownMark);
  } catch (cause) {
    // Each browser has its own words for a lost connection: "Failed to fetch", "Load failed", ...
    if (init.signal?.aborted) throw cause;
    throw new Error('Network request failed', { cause });
  }
}

/** To read a herd's list costs a slow phone seconds. Its mark is made beside the page, where the address is safe. */
async function ifNew(answer: Response, knownMark: string): Promise<Response> {
  const content = await answer.arrayBuffer();
  const digest = (await globalThis.crypto.subtle?.digest('SHA-256', content)) ?? new ArrayBuffer();
  const mark = btoa(String.fromCharCode(...new Uint8Array(digest)));
  if (mark && mark === knownMark) return new Response(null, { status: 204 });
  const headers = new Headers(answer.headers);
  headers.set(markHeader, mark);
  return new Response(content, { status: answer.status, headers });
}

/** A browser keeps the cookie to itself, so any answer to a sign-in stands for one. */
export function signInCookie(answer: Response): string | null {
  return answer.headers.get('set-cookie') ?? 'kept=by-the-browser';
}

/** A page can't touch the sign-in cookie; the server replaces it at the next sign-in. */
export async function clearCookies(): Promise<void> {}
