import { NativeModules } from 'react-native';

/** The header with an answer's mark. Only browsers set it: on phones, reading an answer doesn't block the screen. */
export const markHeader = 'answer-mark';

/**
 * The system's HTTP client, with its cookie store. Any failure to get an answer has the message "Network request
 * failed"; a cancelled request fails with an "AbortError".
 */
export async function platformFetch(
  address: string,
  init: RequestInit = {},
  _knownMark?: string,
): Promise<Response> {
  try {
    return await fetch(escapeAddress(address), init);
  } catch (cause) {
    if (init.signal?.aborted) throw Object.assign(new Error('Aborted', { cause }), { name: 'AbortError' });
    throw new Error('Network request failed', { cause });
  }
}

/**
 * If an address has one character that iOS doesn't accept, iOS escapes all of it, and so escapes the "%" of encoded
 * text once more. So those characters are escaped here, and "%" itself stays.
 */
export function escapeAddress(address: string): string {
  const [start = '', ...query] = address.split('?');
  const escape = (text: string, allowed: RegExp) => text.replace(allowed, encodeURIComponent);
  const parts = [escape(start, /[^\w\-.~:/@!$&'()*+,;=%[\]]+/g)];
  if (query.length) parts.push(escape(query.join('?'), /[^\w\-.~:/@!$&'()*+,;=%?]+/g));
  return parts.join('?');
}

/** The sign-in cookie as the server set it; null when it set none. */
export function signInCookie(answer: Response): string | null {
  return answer.headers.get('set-cookie');
}

/** Deletes all cookies, and with them the sign-in. An Android phone without WebView has none, and never calls back. */
export function clearCookies(): Promise<void> {
  return new Promise((resolve) => {
    setTimeout(resolve, 3000);
    NativeModules.Networking.clearCookies(() => resolve());
  });
}
