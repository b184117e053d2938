import { TokenStorage } from '#/core/storage/TokenStorage';

/** A fresh header set; for downloads outside the system's cookie store with the sign-in cookie. */
export async function getHeaders(includeCookie = false): Promise<Record<string, string>> {
  const headers: Record<string, string> = { Accept: 'application/json' };
  const cookie = includeCookie && (await TokenStorage.getAccessToken());
  if (cookie) headers.Cookie = cookie;
  return headers;
}
