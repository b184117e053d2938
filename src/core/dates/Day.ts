import { isoDay, readIsoDay, readUserDate, userDate } from './userDate';

/**
 * A calendar day, "YYYY-MM-DD". It is an object so that the compiler and the requests can tell it from any other text.
 * It is plain JSON, so it can be stored. Compare two by their `iso`.
 */
export type Day = { readonly iso: string };

export const isDay = (value: unknown): value is Day =>
  typeof value === 'object' && value !== null && 'iso' in value;

/** The moment's day in the device's time zone. */
export const dayAt = (moment: Date | number): Day => ({ iso: isoDay(moment) });

export const thisDay = () => dayAt(new Date());

/** Local midnight of the day. */
export const midnight = ({ iso }: Day): Date => readIsoDay(iso) ?? new Date(NaN);

/** When something of that day was done, in milliseconds. Today's has its time, so that the later one counts as the last. */
export const momentOn = (day: Day, now = Date.now()): number =>
  day.iso === dayAt(now).iso ? now : midnight(day).getTime();

/** Reads a day that is still a text from the server, or already a `Day` from a form; null without one. */
export function readDay(given: Day | string | null | undefined, pattern?: string): Day | null {
  if (isDay(given)) return given;
  const date = readUserDate(given, pattern);
  return date && dayAt(date);
}

/** The day in the user's date format; "" without one. */
export const dayText = (day: Day | null | undefined): string => (day ? userDate(midnight(day)) : '');

/** A record to be sent: a day that the user has changed is a `Day`, an unchanged one is still the server's text. */
export type WithDays<Stored, Names extends keyof Stored> = Omit<Stored, Names> & {
  [Name in Names]?: Stored[Name] | Day;
};
