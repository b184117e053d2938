import { readIsoDay, userDate } from '#/core/dates/userDate';

/** Days as "YYYY-MM-DD"; without a period both are empty. */
export type ReportRange = { from: string; to: string };

export const noRange: ReportRange = { from: '', to: '' };

/** The range in the user's date format; the empty text without one. */
export function rangeText({ from, to }: ReportRange) {
  return from && `From ${userDate(readIsoDay(from))} To ${userDate(readIsoDay(to))}`;
}
