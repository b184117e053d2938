import { apiBaseUri } from './buildSettings';

/**
 * The browser's HTTP client. Cookies go to the app's own server only: others, such as the image host,
 * refuse a request that carries them. Nothing comes from the browser's cache, since some requests that
 * change a record are GETs.
 */
export async function platformFetch(address: string, init: RequestInit = {}): Promise<Response> {
  const credentials = address.startsWith(apiBaseUri) ? 'include' : 'omit';
  try {
    return await fetch(address, { credentials, cache: 'no-store', ...init });
  } catch (cause) {
    // Each browser has its own words for a lost connection: "Failed to fetch", "Load failed", ...
    if (init.signal?.aborted) throw cause;
    throw new Error('Network request failed', { cause });
  }
}

/** A browser keeps the cookie to itself, so any answer to a sign-in stands for one. */
export function signInCookie(answer: Response): string | null {
  return answer.headers.get('set-cookie') ?? 'kept=by-the-browser';
}

/** A page can't touch the sign-in cookie; the server replaces it at the next sign-in. */
export async function clearCookies(): Promise<void> {}
