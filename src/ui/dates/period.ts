import { daysBetween } from '#/core/dates/days';

import type { DayMark } from './CalendarDay';

/** Days from the first to the last one; with the first alone, the last is still to come. */
export type Period = { first: Date | null; last: Date | null };

export const noPeriod: Period = { first: null, last: null };

/** The period after a tap on a day; null when that day can't be its last. */
export function tapDay({ first, last }: Period, day: Date): Period | null {
  if (!first || last) return { first: day, last: null };
  return daysBetween(first, day) > 0 ? { first, last: day } : null;
}

export function markOf({ first, last }: Period, day: Date): DayMark | undefined {
  if (!first) return undefined;
  const fromFirst = daysBetween(first, day);
  if (fromFirst === 0) return last ? 'start' : 'single';
  if (!last || fromFirst < 0) return undefined;
  const toLast = daysBetween(day, last);
  if (toLast === 0) return 'end';
  return toLast > 0 ? 'between' : undefined;
}
