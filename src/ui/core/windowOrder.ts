/** Windows that are closing. iOS never shows a window that opens before they have gone. */
const leaving = new Set<object>();
const waiting = new Set<() => void>();
/** The open windows, each with a list of the windows around it and itself. */
const open = new Map<object, { windows: object[]; onBack: () => void }>();
const listeners = new Set<() => void>();
const tell = () => [...listeners].forEach((listener) => listener());

export function startLeaving(window: object): () => void {
  leaving.add(window);
  tell();
  return () => {
    leaving.delete(window);
    tell();
    if (leaving.size > 0) return;
    // Waits for the next tick, because iOS may get the changes of one render in any order.
    setTimeout(() => {
      if (leaving.size > 0) return;
      const free = [...waiting];
      waiting.clear();
      free.forEach((show) => show());
    });
  };
}

/** Runs `show` as soon as no window is closing. The returned function cancels it. */
export function whenNoneLeaves(show: () => void): () => void {
  if (leaving.size === 0) show();
  else waiting.add(show);
  return () => void waiting.delete(show);
}

/** Windows that the app opens by itself, such as news. They come one after the other. */
const uncalled = new Set<() => void>();
let calm: ReturnType<typeof setTimeout> | undefined;

/** Waits for half a second without windows, because one that closes is often followed by the next. */
function letNextCome() {
  clearTimeout(calm);
  if (uncalled.size === 0 || open.size > 0 || leaving.size > 0) return;
  calm = setTimeout(() => {
    const [show] = uncalled;
    if (!show) return;
    uncalled.delete(show);
    show();
    letNextCome();
  }, 500);
}
listeners.add(letNextCome);

/** For a window that the app opens by itself: runs `show` once none is open. The returned function cancels it. */
export function whenNoneIsOpen(show: () => void): () => void {
  uncalled.add(show);
  letNextCome();
  return () => void uncalled.delete(show);
}

/**
 * Runs `hide` once no window is open inside this one. The returned function cancels it. iOS takes away only the
 * uppermost window, and leaves one below it in place, where it swallows every touch.
 */
export function whenNoneIsInside(window: object, hide: () => void): () => void {
  const isEmpty = () =>
    [...open].every(([inner, { windows }]) => inner === window || !windows.includes(window));
  if (isEmpty()) {
    hide();
    return () => {};
  }
  let turn: ReturnType<typeof setTimeout> | undefined;
  const giveUp = () => {
    endWatch();
    clearTimeout(turn);
  };
  const endWatch = watchWindows(() => {
    clearTimeout(turn);
    if (!isEmpty()) return;
    turn = setTimeout(() => {
      giveUp();
      hide();
    });
  });
  return giveUp;
}

/** Calls the listener whenever a window opens, begins to close, or has gone. */
export function watchWindows(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What the system's back does to the window in front; none while no window is open. */
export function backOfWindow(): (() => void) | undefined {
  return [...open].findLast(([window]) => !leaving.has(window))?.[1].onBack;
}

/** Records an open window: the last of `windows`, after those around it. Reports one that iOS wouldn't show. */
export function register(windows: object[], onBack: () => void): () => void {
  if (__DEV__ && [...open.keys()].some((other) => !windows.includes(other))) {
    console.error('A window opens beside an open one, which iOS never shows: draw it inside that one.');
  }
  const self = windows.at(-1) ?? windows;
  open.set(self, { windows, onBack });
  tell();
  return () => {
    open.delete(self);
    tell();
  };
}
