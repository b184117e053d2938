import { NativeModules } from 'react-native';

/** Only browsers mark answers: on a phone, reading them doesn't hold up what is drawn. */
export const markHeader = 'answer-mark';

/**
 * The system's HTTP client, with its cookie store. Whatever keeps an answer from arriving reads
 * "Network request failed"; a cancelled request fails with an "AbortError".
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
 * iOS escapes an address that holds a character it doesn't like as a whole, the "%" of encoded search
 * text included. So nothing it doesn't like may be left; "%" itself stays.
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

/** Forgets every cookie, and with it who is signed in. An Android phone without WebView has none, and doesn't answer. */
export function clearCookies(): Promise<void> {
  return new Promise((resolve) => {
    setTimeout(resolve, 3000);
    NativeModules.Networking.clearCookies(() => resolve());
  });
}
