import { largest } from './scale';

/** How wide the figures beside an axis are, with the gap between them. A cut "100000" would read as "00000". */
export const axisRoom = (ticks: readonly number[], gap: number, least: number) =>
  Math.max(least, gap + 8 * largest(ticks.map((tick) => String(tick).length)));
