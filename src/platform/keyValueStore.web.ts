const storeName = 'entries';

/**
 * Longer texts go to IndexedDB. In `localStorage` they would take the room of many others, and slow down the start,
 * because the browser loads all of it at the first access.
 */
const longest = 5000;

let opening: Promise<IDBDatabase> | undefined;

/**
 * Texts by key, kept until they are removed. `localStorage` is fast, but too small for a large rabbitry: long texts are
 * in IndexedDB, and so are all others once it is full.
 */
export async function getItem(key: string): Promise<string | null> {
  const near = localStorage.getItem(key);
  if (near !== null) return near;
  const far: unknown = await run('readonly', (store) => store.get(key));
  return typeof far === 'string' ? far : null;
}

const markKey = (key: string) => `${key}\u001fmark`;

/** The mark with which the text of a key was written; an empty one when it had none. */
export const getMark = (key: string): string => localStorage.getItem(markKey(key)) ?? '';

export async function setItem(key: string, text: string, mark = ''): Promise<void> {
  localStorage.removeItem(markKey(key));
  await write(key, text);
  if (mark) keepNear(markKey(key), mark);
}

async function write(key: string, text: string): Promise<void> {
  if (text.length <= longest && keepNear(key, text)) return;
  await run('readwrite', (store) => store.put(text, key));
  localStorage.removeItem(key);
}

export async function removeItem(key: string): Promise<void> {
  localStorage.removeItem(markKey(key));
  localStorage.removeItem(key);
  await run('readwrite', (store) => store.delete(key));
}

/** Removes the entries whose keys the test picks. */
export async function removeWhere(isPicked: (key: string) => boolean): Promise<void> {
  const far = (await run('readonly', (store) => store.getAllKeys())) as string[];
  const keys = new Set([...Object.keys(localStorage), ...far]);
  await Promise.all([...keys].filter(isPicked).map(removeItem));
}

export async function clear(): Promise<void> {
  localStorage.clear();
  await run('readwrite', (store) => store.clear());
}

/** Writes to `localStorage`; false when that is full. After a success, an older text in IndexedDB is never read. */
function keepNear(key: string, text: string): boolean {
  try {
    localStorage.setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

async function run(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest): Promise<unknown> {
  opening ??= open();
  const database = await opening;
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(storeName, mode);
    const request = work(transaction.objectStore(storeName));
    transaction.onabort = () => reject(transaction.error);
    if (mode === 'readonly') {
      // Chromium may hand over a long text only after it has called the transaction complete.
      request.onsuccess = () => resolve(request.result);
      return;
    }
    transaction.oncomplete = () => resolve(undefined);
    // Without this, the last write of a page that is being closed may be lost.
    transaction.commit();
  });
}

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('quillmere', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(storeName);
    request.onerror = () => {
      opening = undefined;
      reject(request.error);
    };
    request.onsuccess = () => {
      // Browsers may close the database while the page is out of sight.
      request.result.onclose = () => (opening = undefined);
      resolve(request.result);
    };
  });
}
