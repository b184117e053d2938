import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid } from 'react-native';

import { isAndroid, systemVersion } from './device';

export type LocalFile = { uri: string; name: string; mime: string };
export type StoragePermission = 'granted' | 'denied' | 'never_ask_again';

/** Asks for the right to write into the shared folders, which newer systems give to every app. */
export async function askStoragePermission(neededBelow: number): Promise<StoragePermission> {
  if (!isAndroid || systemVersion >= neededBelow) return 'granted';
  return PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
}

export async function readBytes(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  return new File(uri).bytes();
}

/** Where files of the app lie. iOS puts this folder into the backups of the phone. */
const ownFolder = () => (isAndroid ? Paths.cache : Paths.document);

/** Keeps the bytes as a file of the app; one of the same name is replaced. */
export async function storeFile(
  bytes: Uint8Array<ArrayBuffer>,
  name: string,
  mime: string,
): Promise<LocalFile> {
  const file = new File(ownFolder(), name);
  if (file.exists) file.delete();
  file.write(bytes);
  return { uri: file.uri, name, mime };
}

/** Deletes what `storeFile` has kept. */
export async function forgetFiles(): Promise<void> {
  for (const entry of ownFolder().list()) if (entry instanceof File) entry.delete();
}

/** Puts a copy into Android's Download folder, beside files that already have the name. */
export async function saveFile({ uri, name, mime }: LocalFile): Promise<void> {
  const folder = new Directory('file:///storage/emulated/0/Download');
  const [, stem, ending] = /^(.*?)(\.[^.]*)?$/.exec(name) ?? ['', name];
  let free = name;
  for (let count = 1; new File(folder, free).exists; count++) free = `${stem} (${count})${ending ?? ''}`;
  const bytes = await new File(uri).bytes();
  folder.createFile(free, mime).write(bytes);
}

/** Opens the share sheet; ready when it has closed. */
export async function shareFile({ uri, mime }: LocalFile): Promise<void> {
  await shareAsync(uri, { mimeType: mime });
}
