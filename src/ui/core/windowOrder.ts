/** Windows on their way out. iOS never shows one that opens before they are gone. */
const leaving = new Set<object>();
const waiting = new Set<() => void>();
/** Each with the windows that hold it, itself among them. */
const open = new Map<object, { windows: object[]; onBack: () => void }>();
let onChange = () => {};

export function startLeaving(window: object): () => void {
  leaving.add(window);
  onChange();
  return () => {
    leaving.delete(window);
    if (leaving.size > 0) return;
    // What changes at one go reaches iOS in any order.
    setTimeout(() => {
      if (leaving.size > 0) return;
      const free = [...waiting];
      waiting.clear();
      free.forEach((show) => show());
    });
  };
}

/** Runs `show` as soon as no window is leaving; the result gives up waiting. */
export function whenNoneLeaves(show: () => void): () => void {
  if (leaving.size === 0) show();
  else waiting.add(show);
  return () => void waiting.delete(show);
}

/**
 * For a window that comes uncalled: runs `show` once no other is open; the result gives up waiting. One that
 * closes often makes room for the next, so it is the quiet moment after it that counts.
 */
export function whenNoneIsOpen(show: () => void): () => void {
  const look = setInterval(() => {
    if (open.size > 0 || leaving.size > 0) return;
    clearInterval(look);
    show();
  }, 500);
  return () => clearInterval(look);
}

/**
 * Runs `hide` once no window is open inside this one; the result gives up waiting. iOS takes away only the uppermost
 * window, and leaves one below it in place, where it swallows every touch.
 */
export function whenNoneIsInside(window: object, hide: () => void): () => void {
  const isEmpty = () =>
    [...open].every(([inner, { windows }]) => inner === window || !windows.includes(window));
  if (isEmpty()) {
    hide();
    return () => {};
  }
  const look = setInterval(() => {
    if (!isEmpty()) return;
    clearInterval(look);
    hide();
  }, 30);
  return () => clearInterval(look);
}

/** Has the listener told whenever a window opens or closes. There is room for one. */
export function watchWindows(listener: () => void): () => void {
  onChange = listener;
  return () => {
    onChange = () => {};
  };
}

/** What the system's back does to the window in front; none while no window is open. */
export function backOfWindow(): (() => void) | undefined {
  return [...open].findLast(([window]) => !leaving.has(window))?.[1].onBack;
}

/** Keeps account of an open window, given with those that hold it, and reports one that iOS wouldn't show. */
export function register(windows: object[], onBack: () => void): () => void {
  if (__DEV__ && [...open.keys()].some((other) => !windows.includes(other))) {
    console.error('A window opens beside an open one, which iOS never shows: draw it inside that one.');
  }
  const self = windows.at(-1) ?? windows;
  open.set(self, { windows, onBack });
  onChange();
  return () => {
    open.delete(self);
    onChange();
  };
}
