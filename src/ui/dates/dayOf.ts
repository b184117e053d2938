import { addDays } from '#/core/dates/days';
import { readIsoDay, readUserDate } from '#/core/dates/userDate';

/** A day as screens hold it: a moment, or a text in the user's format or as "YYYY-MM-DD". */
export type GivenDay = Date | string | null | undefined;

/** Local midnight of the day; null for none, and for what is no date. */
export function dayOf(given: GivenDay): Date | null {
  if (typeof given === 'string') return readUserDate(given) ?? readIsoDay(given);
  return given && !Number.isNaN(given.getTime()) ? addDays(given, 0) : null;
}
