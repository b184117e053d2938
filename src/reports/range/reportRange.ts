import { today } from '#/core/dates/days';
import { isoDay, readIsoDay, userDate } from '#/core/dates/userDate';

/** Days as "YYYY-MM-DD"; without a period both are empty. */
export type ReportRange = { from: string; to: string };

export const noRange: ReportRange = { from: '', to: '' };

/** What was picked in a calendar, where a first day alone is the last one too: such a range lasts until today. */
export function pickedRange(from: string, to: string): ReportRange {
  const now = isoDay(today());
  return { from, to: from && from === to && from < now ? now : to };
}

/** The range in the user's date format; the empty text without one. */
export function rangeText({ from, to }: ReportRange) {
  return from && `From ${userDate(readIsoDay(from))} To ${userDate(readIsoDay(to))}`;
}
