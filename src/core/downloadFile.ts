import { halfAMinuteAgo } from '#/core/requests/CachedCheck';
import { isOfFarm, ensureOwnFarm } from '#/core/requests/ownFarmCheck';
import { apiBaseUri } from '#/platform/buildSettings';
import { isAndroid, isBrowser } from '#/platform/device';
import { askStoragePermission, saveFile, shareFile, storeFile, type LocalFile } from '#/platform/files';
import { platformFetch } from '#/platform/http';
import { openExternal } from '#/platform/openExternal';

type Download = { address: string; name: string; mime: string };

export type DownloadResult = 'done' | 'denied' | 'never_ask_again' | 'failed' | 'not_shared';

/** Fetches a file into the app's own folder, to show it or to hand it on. Rejects when it can't be had. */
export async function fetchFile({ address, name, mime }: Download): Promise<LocalFile> {
  if (isOfFarm(address) && (await ensureOwnFarm(halfAMinuteAgo())))
    throw new Error("The farm can't be reached.");
  const answer = await platformFetch(address);
  const type = answer.headers.get('content-type') ?? '';
  // An error, a refusal, or the sign-in page of an ended session is not the file.
  if (!answer.ok || (/text\/html|application\/json/.test(type) && !type.includes(mime))) {
    throw new Error(`The server answered ${answer.status} ${type} in place of the file.`);
  }
  return storeFile(new Uint8Array(await answer.arrayBuffer()), cleanName(name), mime);
}

/** Hands a fetched file to the user: into the Download folder on Android, else by the share sheet. */
export async function keepFile(file: LocalFile): Promise<DownloadResult> {
  try {
    await (isAndroid ? saveFile(file) : shareFile(file));
    return 'done';
  } catch (error) {
    console.warn('The file could not be handed on.', error);
    return isAndroid ? 'failed' : 'not_shared';
  }
}

/** Downloads a file for the user. The caller tells them the result. */
export async function downloadFile(download: Download): Promise<DownloadResult> {
  const permission = await askStoragePermission(13);
  if (permission !== 'granted') return permission;
  try {
    if (isBrowser && !download.address.startsWith(apiBaseUri)) {
      // A page may not read the files of other servers, but the browser downloads them itself.
      await openExternal(download.address);
      return 'done';
    }
    return await keepFile(await fetchFile(download));
  } catch (error) {
    console.warn('The file could not be fetched.', error);
    return 'failed';
  }
}

/**
 * The name comes from the server or the user. It must not lead out of the folder, nor hide its ending behind characters
 * that reverse the text. Android can't open a file with a square bracket in its address.
 */
function cleanName(name: string): string {
  const clean = name
    .replace(/[\\/:*?"<>|#%[\]\p{Cc}\p{Cf}]+/gu, '_')
    .replace(/^\.+/, '')
    .slice(-120);
  return clean || 'file';
}
