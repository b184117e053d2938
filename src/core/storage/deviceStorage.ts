import * as store from '#/platform/keyValueStore';
import { inOrder } from './inOrder';
import { mergeObjects } from './mergeObjects';
import { storedValues } from './storedValues';

/**
 * Texts on the device. Everything takes effect in the order in which it was issued, whether or not the caller waits:
 * what is written after `clear` survives it. For JSON values take the entries of `./entries`.
 */
export const deviceStorage = {
  get(key: string): Promise<string | null> {
    storedValues.flush(key);
    return inOrder(() => store.getItem(key));
  },

  set(key: string, text: string): Promise<void> {
    storedValues.forget(key);
    return inOrder(() => store.setItem(key, text));
  },

  remove(key: string): Promise<void> {
    storedValues.forget(key);
    return inOrder(() => store.removeItem(key));
  },

  /** Merges an object into the stored JSON object, member by member; other members stay. */
  merge(key: string, members: object): Promise<void> {
    return storedValues.update<object>(key, (stored) => mergeObjects(stored, members));
  },

  /** Removes the entries whose keys the test picks. */
  removeWhere(isPicked: (key: string) => boolean): Promise<void> {
    storedValues.flushAll();
    storedValues.forgetAll();
    return inOrder(() => store.removeWhere(isPicked));
  },

  clear(): Promise<void> {
    storedValues.forgetAll();
    return inOrder(() => store.clear());
  },
};
