/** The first frames belong to the user: what they draw and what they are tapped for. */
const pause = 100;

/** Runs work once what is being drawn stands on the screen. */
export function afterPaint(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work, pause));
}
