import type { StoredKey } from './farmRecords';
import { deviceStorage } from './deviceStorage';
import { storedValues } from './storedValues';

type Suffix = number | string;
type Missing = null | undefined;

/** One JSON value on the device. What it hands back is shared: change a copy. */
export function jsonEntry<T>(key: StoredKey) {
  return {
    /** null when nothing is stored, or nothing that can be read. */
    read: (): Promise<T | null> => storedValues.read<T>(key),
    /** Doesn't wait for the device. A missing value leaves the stored one. */
    write: async (value: T | Missing): Promise<void> => {
      if (value !== null && value !== undefined) storedValues.write(key, value);
    },
    /**
     * Reads, changes and writes without another write in between; resolves when the device has the new value.
     * A change that gives null writes nothing.
     */
    update: (change: (value: T | null) => T | null): Promise<void> =>
      storedValues.update<T>(key, (value) => change(value) ?? value),
    remove: (): Promise<void> => deviceStorage.remove(key),
  };
}

/** JSON values of one kind, each under the prefix followed directly by an id or a filter. */
export function keyedJsonEntry<T>(prefix: StoredKey) {
  return {
    keyOf: (suffix: Suffix): string => prefix + suffix,
    read: (suffix: Suffix): Promise<T | null> => jsonEntry<T>(`${prefix}${suffix}`).read(),
    write: (value: T | Missing, suffix: Suffix): Promise<void> =>
      jsonEntry<T>(`${prefix}${suffix}`).write(value),
    update: (suffix: Suffix, change: (value: T | null) => T | null): Promise<void> =>
      jsonEntry<T>(`${prefix}${suffix}`).update(change),
  };
}

/** One plain text on the device. */
export function textEntry(key: StoredKey) {
  return {
    read: (): Promise<string | null> => deviceStorage.get(key),
    write: (text: string): Promise<void> => deviceStorage.set(key, text),
  };
}
