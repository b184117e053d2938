import { AppState } from 'react-native';

import { getItem, getMark, setItem } from '#/platform/keyValueStore';
import { inOrder } from './inOrder';
import { RecentValues } from './RecentValues';
import { textOf } from './sourceTexts';

/** How long a written value waits for the device at least, so that a list growing page by page isn't written each time. */
const writeDelay = 500;

/** Texts from this length on are written only when the device has another one. */
const longText = 20_000;

const recent = new RecentValues(8_000_000);

/** Written values that the device doesn't have yet. */
const waiting = new Map<string, Promise<unknown>>();
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Milliseconds that it took to turn the last values into texts. The next write waits twenty times as long, so that
 * the app stays quick meanwhile.
 */
let cost = 0;

/**
 * JSON values on the device. Recently used ones stay in memory, parsed, and are written later: a caller never waits for
 * a write, nor parses a long list again for each page. Values are shared, so nobody may change one in place.
 */
export const storedValues = {
  /** null when nothing is stored, or nothing that can be read. */
  read<T>(key: string): Promise<T | null> {
    return (waiting.get(key) ?? recent.get(key) ?? load(key)) as Promise<T | null>;
  },

  write(key: string, value: unknown): void {
    const held = Promise.resolve(guarded(value));
    recent.set(key, held);
    waiting.set(key, held);
    timer ??= setTimeout(storedValues.flushAll, Math.max(writeDelay, 20 * cost));
  },

  /** Reads, changes and writes without another write in between. Resolves when the device has the new value. */
  async update<T>(key: string, change: (value: T | null) => T | null): Promise<void> {
    const before = storedValues.read<T>(key);
    const after = before.then((value) => guarded(change(value)));
    // After a failed change, the next one gets the value as it was.
    const held = after.catch(() => before);
    waiting.delete(key);
    void keep(key, held);
    await Promise.all([after, store(key, held)]);
  },

  /** Writes a waiting value now, before any storage work that is asked for later. */
  flush(key: string): void {
    const value = waiting.get(key);
    if (!value) return;
    waiting.delete(key);
    store(key, value).catch((error: unknown) => console.warn(`"${key}" was not stored`, error));
  },

  /** Stores the mark of the answer from which a value has just been written. Writing another value deletes the mark. */
  async mark(key: string, mark = ''): Promise<void> {
    const value = waiting.get(key);
    if (!value || !mark) return;
    waiting.delete(key);
    await store(key, value, mark).catch((error: unknown) => console.warn(`"${key}" was not stored`, error));
  },

  markOf: (key: string): Promise<string> => inOrder(async () => (waiting.has(key) ? '' : getMark(key))),

  /** Hands all waiting values to the device. */
  flushAll(): void {
    clearTimeout(timer);
    timer = undefined;
    cost = 0;
    for (const key of [...waiting.keys()]) storedValues.flush(key);
  },

  /** Drops the value from memory, because the key is about to get another one. */
  forget(key: string): void {
    waiting.delete(key);
    recent.delete(key);
  },

  forgetAll(): void {
    clearTimeout(timer);
    timer = undefined;
    waiting.clear();
    recent.clear();
  },
};

function load(key: string): Promise<unknown> {
  const value = inOrder(() => getItem(key)).then((text) => {
    recent.measure(key, value, text?.length ?? 0);
    return guarded(parsed(text));
  });
  return keep(key, value);
}

function keep(key: string, value: Promise<unknown>): Promise<unknown> {
  recent.set(key, value);
  value.catch(() => recent.delete(key, value));
  return value;
}

function store(key: string, held: Promise<unknown>, mark?: string): Promise<void> {
  return inOrder(async () => {
    const value = await held;
    if (value === null) return;
    const start = Date.now();
    const text = textOf(value);
    cost += Date.now() - start;
    if (mark || !(await isStored(key, text))) await setItem(key, text, mark);
    recent.measure(key, held, text.length);
  });
}

/** Most lists are the same at each start, and comparing a text is cheaper than writing it. */
const isStored = async (key: string, text: string) =>
  text.length > longText && (await getItem(key).catch(() => null)) === text;

// The system may end an app in the background without a warning.
AppState.addEventListener('change', (state) => {
  if (state !== 'active') storedValues.flushAll();
});

function parsed(text: string | null): unknown {
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** In development, values are frozen, so that a change in place fails at once. */
function guarded<T>(value: T): T {
  if (__DEV__ && typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(guarded);
  }
  return value;
}
