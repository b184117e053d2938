import type { ReportRow } from './ReportRow';
import { largest } from './scale';

/** The largest value first; of equal ones the later row. */
export const barOrder = (rows: readonly ReportRow[]) =>
  [...rows].reverse().sort((one, other) => other.value - one.value);

export const shortName = (name: string) => (name.length > 15 ? `${name.slice(0, 15)}...` : name);

// What a bar needs beside the others: to be read well, and to be read at all.
const [roomyBar, leastBar] = [42, 18];

/**
 * How wide the chart is: a few bars share the window, more get room up to the width that is asked for, and
 * none is ever so thin that names lie on each other.
 */
export const chartWidth = (bars: number, window: number, asked = 1000) =>
  Math.max(0.9 * window, Math.min(roomyBar * bars, asked), leastBar * bars);

/** How wide the chart must be for the values on the bars not to lie on each other. */
export const valuesWidth = (rows: readonly ReportRow[]) =>
  rows.length * largest(rows.map(({ value }) => 6 * String(value).length + 6));
