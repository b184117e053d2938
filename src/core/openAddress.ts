import { apiBaseUri } from '#/platform/buildSettings';
import { isBrowser } from '#/platform/device';
import { openExternal } from '#/platform/openExternal';

/** `undefined` stands for an address without a scheme. A browser would look for it below the app's own address. */
const schemes = ['http', 'https', 'mailto', 'tel', 'sms', ...(isBrowser ? [] : [undefined])];

/**
 * Whether the address is one of the server's requests, not a public page. The browser would send it with the user's
 * session, and some requests change records although they are GETs.
 */
function isServerRequest(address: string): boolean {
  const server = new URL(apiBaseUri);
  const { hostname, pathname } = new URL(address, server);
  if (hostname !== server.hostname) return false;
  const folders = pathname.replace(/%([2-7][\da-f])/gi, (_, code: string) =>
    String.fromCharCode(parseInt(code, 16)),
  );
  return folders.toLowerCase().split('/').includes('admin');
}

/** Opens an address outside the app. It may come from a scanned code, so only harmless ones are opened. */
export async function openAddress(
  address: string,
  onFail: (error: unknown) => void = logFailure,
): Promise<void> {
  const target = address.trim();
  const scheme = /^([^/?#:]*):/.exec(target)?.[1]?.toLowerCase();
  try {
    if (!schemes.includes(scheme)) throw new Error(`Addresses of the kind "${scheme ?? ''}" are not opened.`);
    if (/^https?$/.test(scheme ?? 'http') && isServerRequest(target))
      throw new Error('Requests to the own server are not opened.');
    await openExternal(target);
  } catch (error) {
    onFail(error);
  }
}

function logFailure(error: unknown): void {
  console.warn('The address could not be opened.', error);
}
