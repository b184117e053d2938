import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid } from 'react-native';

import { isAndroid, systemVersion } from './device';

const downloads = 'file:///storage/emulated/0/Download';

export type LocalFile = { uri: string; name: string; mime: string };
export type StoragePermission = 'granted' | 'denied' | 'never_ask_again';

/** Asks for permission to write into the shared folders. Only versions of Android below `neededBelow` need it. */
export async function askStoragePermission(neededBelow: number): Promise<StoragePermission> {
  if (!isAndroid || systemVersion >= neededBelow) return 'granted';
  return PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
}

export async function readBytes(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  return new File(uri).bytes();
}

/**
 * Keeps the bytes as a file of the app; one of the same name is replaced. The folder stays out of the phone's
 * backups, and the system empties it when room is short.
 */
export async function storeFile(
  bytes: Uint8Array<ArrayBuffer>,
  name: string,
  mime: string,
): Promise<LocalFile> {
  const file = new File(Paths.cache, name);
  if (file.exists) file.delete();
  file.write(bytes);
  return { uri: file.uri, name, mime };
}

/** Where Expo's pickers, and what cuts and shrinks photos, leave copies of what the user has chosen. */
const copies = ['DocumentPicker', 'ImagePicker', 'ImageManipulator'];

/** Deletes what `storeFile` has kept, and what was chosen to be uploaded. */
export async function forgetFiles(): Promise<void> {
  for (const entry of Paths.cache.list())
    if (entry instanceof File || copies.includes(entry.name)) entry.delete();
}

/** Puts a copy into Android's Download folder, beside files that already have the name. */
export async function saveFile({ uri, name, mime }: LocalFile): Promise<void> {
  const bytes = await new File(uri).bytes();
  createInDownloads(name, mime).write(bytes);
}

function createInDownloads(name: string, mime: string): File {
  const folder = new Directory(downloads);
  const [, stem, ending = ''] = /^(.*?)(\.[^.]*)?$/.exec(name) ?? ['', name];
  for (let count = 0; count < 100; count++) {
    const free = count ? `${stem} (${count})${ending}` : name;
    if (new File(folder, free).exists) continue;
    // Since Android 11, `exists` is false for the files of other apps, but a new file can't have their names.
    const file = folder.createFile(free, mime);
    if (file.exists) return file;
  }
  throw new Error('No name is free in the Download folder.');
}

/** Opens the share sheet; ready when it has closed. */
export async function shareFile({ uri, mime }: LocalFile): Promise<void> {
  await shareAsync(uri, { mimeType: mime });
}
