/** Milliseconds before waiting work runs: drawing and taps come first. */
const pause = 100;

/** Runs work that can wait, once what is being drawn stands on the screen. */
export function afterPaint(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work, pause));
}

let frame: Promise<void> = Promise.resolve();
let start: Promise<void> = Promise.resolve();

/** Holds back what waits for the two moments below. Call what this returns when the first screen is being drawn. */
export function beginStart(): () => void {
  let [showFrame, endStart] = [() => {}, () => {}];
  frame = new Promise((resolve) => (showFrame = resolve));
  start = new Promise((resolve) => (endStart = resolve));
  return () => {
    requestAnimationFrame(() => setTimeout(showFrame));
    afterPaint(endStart);
  };
}

/** The first frame of the app stands: what it left out of the first screen is next. */
export const firstFrame = () => frame;

/** The first screen stands: it may ask the server for what is newer than the device's copies. */
export const startIsOver = () => start;
