const storeName = 'entries';

let opening: Promise<IDBDatabase> | undefined;

/** Texts by key, kept until they are removed. The browser's simpler storage holds too little for a large rabbitry. */
export async function getItem(key: string): Promise<string | null> {
  const text: unknown = await run('readonly', (store) => store.get(key));
  return typeof text === 'string' ? text : null;
}

export async function setItem(key: string, text: string): Promise<void> {
  await run('readwrite', (store) => store.put(text, key));
}

export async function removeItem(key: string): Promise<void> {
  await run('readwrite', (store) => store.delete(key));
}

export async function clear(): Promise<void> {
  await run('readwrite', (store) => store.clear());
}

async function run(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest): Promise<unknown> {
  opening ??= open();
  const database = await opening;
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(storeName, mode);
    const request = work(transaction.objectStore(storeName));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
    // Said at once, the last write of a page that is being left still counts.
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
      // Browsers may close it while the page is out of sight.
      request.result.onclose = () => (opening = undefined);
      resolve(request.result);
    };
  });
}
