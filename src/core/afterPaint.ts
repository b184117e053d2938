/** Milliseconds before waiting work runs: drawing and taps come first. */
const pause = 100;

/** Runs work that can wait, after the next frame has been drawn. */
export function afterPaint(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work, pause));
}

let frame: Promise<void> = Promise.resolve();
let start: Promise<void> = Promise.resolve();

/** Makes `firstFrame` and `startIsOver` wait. Call the returned function when the first screen is being drawn. */
export function beginStart(): () => void {
  let [showFrame, endStart] = [() => {}, () => {}];
  frame = new Promise((resolve) => (showFrame = resolve));
  start = new Promise((resolve) => (endStart = resolve));
  return () => {
    requestAnimationFrame(() => setTimeout(showFrame));
    afterPaint(endStart);
  };
}

/** Resolves after the app's first frame: now draw what was left out of the first screen. */
export const firstFrame = () => frame;

/** Resolves a little later: now the app may ask the server for newer data than the copies on the device. */
export const startIsOver = () => start;
