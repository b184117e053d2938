/**
 * Even steps from 0 up to the highest value, and down to the lowest where some are negative, each 1, 2 or 5 times a power
 * of ten: as many as asked for, or a few more or less.
 */
export function ticksTo(highest: number, count: number, leastStep = 0, lowest = 0): number[] {
  if (!(highest > lowest)) return [0];
  const wanted = Math.max((highest - lowest) / count, leastStep);
  const power = 10 ** Math.floor(Math.log10(wanted));
  // The bounds lie in the middle between two steps, so that the nearest one is taken.
  const ratio = wanted / power;
  const step = Math.max(power * (ratio < 1.5 ? 1 : ratio < 3.5 ? 2 : ratio < 7.5 ? 5 : 10), leastStep);
  const first = Math.ceil(lowest / step - 1e-9);
  const ticks = Math.floor(highest / step + 1e-9) - first + 1;
  // 3 * 0.1 is 0.30000000000000004 to a computer.
  return Array.from({ length: ticks }, (_, index) => Number(((first + index) * step).toFixed(10)));
}

/** Where a value from the lowest to the highest stands on a line from one place to another. */
export function scale(highest: number, from: number, to: number, lowest = 0) {
  const reach = highest - lowest;
  return (value: number) => from + (reach > 0 ? (value - lowest) / reach : 0) * (to - from);
}

export const largest = (values: readonly number[]) =>
  values.reduce((most, value) => Math.max(most, value), 0);
