import { today } from '#/core/dates/days';
import { isoDay, readIsoDay, userDate } from '#/core/dates/userDate';

/** Days as "YYYY-MM-DD"; without a period both are empty. */
export type ReportRange = { from: string; to: string };

export const noRange: ReportRange = { from: '', to: '' };

/** What was picked, up to today without a last day; null without a first one. */
export function pickedRange(from: string, to: string): ReportRange | null {
  if (!readIsoDay(from)) return null;
  return { from, to: readIsoDay(to) ? to : isoDay(today()) };
}

/** The range in the user's date format; the empty text without one. */
export function rangeText({ from, to }: ReportRange) {
  return from && `From ${userDate(readIsoDay(from))} To ${userDate(readIsoDay(to))}`;
}
