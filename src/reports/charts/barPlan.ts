import type { ReportRow } from './ReportRow';
import { largest } from './scale';

/** The largest value first; of equal ones the later row. */
export const barOrder = (rows: readonly ReportRow[]) =>
  [...rows].reverse().sort((one, other) => other.value - one.value);

export const shortName = (name: string) => (name.length > 15 ? `${name.slice(0, 15)}...` : name);

// What a bar needs beside the others.
const leastBar = 18;

/**
 * How wide the chart is: up to three bars share the window, more have the width that is asked for, and none is ever so
 * thin that names lie on each other.
 */
export const chartWidth = (bars: number, window: number, asked = 1000) =>
  bars > 3 ? Math.max(asked, leastBar * bars) : 0.9 * window;

/** How wide the chart must be for the values on the bars not to lie on each other. */
export const valuesWidth = (rows: readonly ReportRow[]) =>
  rows.length * largest(rows.map(({ value }) => 6 * String(value).length + 6));
