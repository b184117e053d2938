import type { LocalFile, StoragePermission } from './files';

/** A page may always offer a download. */
export async function askStoragePermission(_neededBelow: number): Promise<StoragePermission> {
  return 'granted';
}

export async function readBytes(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  return new Uint8Array(await (await fetch(uri)).arrayBuffer());
}

/** Keeps the bytes under an address of their own for as long as the page lives. */
export async function storeFile(
  bytes: Uint8Array<ArrayBuffer>,
  name: string,
  mime: string,
): Promise<LocalFile> {
  return { uri: URL.createObjectURL(new Blob([bytes], { type: mime })), name, mime };
}

/** They go with the page. */
export async function forgetFiles(): Promise<void> {}

/** Has the browser download the file. */
export async function saveFile({ uri, name }: LocalFile): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

export const shareFile = saveFile;
