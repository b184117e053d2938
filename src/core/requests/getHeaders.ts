import { TokenStorage } from '#/core/storage/TokenStorage';

/** The headers of a request. `includeCookie` adds the sign-in cookie, for downloads without the system's cookies. */
export async function getHeaders(includeCookie = false): Promise<Record<string, string>> {
  const headers: Record<string, string> = { Accept: 'application/json' };
  const cookie = includeCookie && (await TokenStorage.getAccessToken());
  if (cookie) headers.Cookie = cookie;
  return headers;
}
