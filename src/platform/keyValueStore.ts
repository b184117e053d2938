import AsyncStorage from '@react-native-async-storage/async-storage';

import { cutText } from './cutText';

/** Android reads no row above 2 MB. A piece of this many characters is shorter in any script. */
const pieceLength = 500_000;

/** Begins an entry whose text is stored in pieces. Their number follows. */
const mark = '\u001fpieces ';

const pieceKey = (key: string, index: number) => `${key}\u001f${index}`;

/** The number of pieces of each entry that was read or written so far, so that a shorter text leaves none behind. */
const counts = new Map<string, number>();

/** Texts by key, kept until they are removed. Long texts are cut into pieces, which no caller sees. */
export async function getItem(key: string): Promise<string | null> {
  const entry = await AsyncStorage.getItem(key);
  const count = entry?.startsWith(mark) ? Number(entry.slice(mark.length)) : 0;
  counts.set(key, count);
  if (!count) return entry;
  const pieces = await AsyncStorage.multiGet(pieceKeys(key, 0, count));
  return pieces.map(([, piece]) => piece ?? '').join('');
}

/** Answers have no marks on phones: see `markHeader`. */
export const getMark = (_key: string): string => '';

export async function setItem(key: string, text: string, _mark?: string): Promise<void> {
  const before = await countOf(key);
  const pieces = text.length > pieceLength ? cutText(text, pieceLength) : [];
  // All in one transaction: an entry is never half old and half new.
  await AsyncStorage.multiSet([
    [key, pieces.length ? mark + pieces.length : text],
    ...pieces.map((piece, index): [string, string] => [pieceKey(key, index), piece]),
  ]);
  counts.set(key, pieces.length);
  if (before > pieces.length) await AsyncStorage.multiRemove(pieceKeys(key, pieces.length, before));
}

export async function removeItem(key: string): Promise<void> {
  await AsyncStorage.multiRemove([key, ...pieceKeys(key, 0, await countOf(key))]);
  counts.delete(key);
}

/** Removes the entries whose keys the test picks. */
export async function removeWhere(isPicked: (key: string) => boolean): Promise<void> {
  const keys = await AsyncStorage.getAllKeys();
  // A piece's key begins with that of its entry.
  await AsyncStorage.multiRemove(keys.filter((key) => isPicked(key.split('\u001f')[0] ?? key)));
  counts.clear();
}

export async function clear(): Promise<void> {
  await AsyncStorage.clear();
  counts.clear();
}

async function countOf(key: string): Promise<number> {
  if (!counts.has(key)) await getItem(key);
  return counts.get(key) ?? 0;
}

function pieceKeys(key: string, from: number, to: number): string[] {
  return Array.from({ length: to - from }, (_, index) => pieceKey(key, from + index));
}
