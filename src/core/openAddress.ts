import { isBrowser } from '#/platform/device';
import { openExternal } from '#/platform/openExternal';

const schemes = isBrowser ? ['http', 'https'] : ['http', 'https', 'mailto', 'tel', 'sms', undefined];

/** The only way out of the app. Addresses may come from a scanned code, so only harmless kinds are opened. */
export async function openAddress(
  address: string,
  onFail: (error: unknown) => void = logFailure,
): Promise<void> {
  const target = address.trim();
  const scheme = /^([^/?#:]*):/.exec(target)?.[1]?.toLowerCase();
  try {
    if (!schemes.includes(scheme)) throw new Error(`Addresses of the kind "${scheme ?? ''}" are not opened.`);
    await openExternal(target);
  } catch (error) {
    onFail(error);
  }
}

function logFailure(error: unknown): void {
  console.warn('The address could not be opened.', error);
}
