import type { InactiveBreederRow } from '#/api/reports/reports';
import { daysBetween } from '#/core/dates/days';
import { timeSince } from '#/core/dates/timeSince';
import { readUserDate, userDate } from '#/core/dates/userDate';

/** How long a breeder has been idle since a day in the user's date format. */
function daysCalculator(day: string | null | undefined) {
  const date = readUserDate(day);
  if (!date) return '';
  const days = daysBetween(date, new Date());
  return days > 1 ? `${days} Days` : timeSince(date);
}

/** When a breeder was last active, how long ago that is, and in what. */
export function lastActivity({ raw_events }: InactiveBreederRow) {
  const last = raw_events?.[0];
  if (!last) return { date: 'N/A', days: 'Since Creation', activity: 'N/A' };
  return {
    date: userDate(readUserDate(last.date)),
    days: daysCalculator(last.date),
    activity: last.subtype,
  };
}
