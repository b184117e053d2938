import { isoDay, readIsoDay, readUserDate, userDate } from './userDate';

/**
 * A day as the app holds it: "YYYY-MM-DD" in an object of its own, so that the compiler and the requests can tell it
 * from a text. It is plain JSON, and may wait on the device. Compare two by their `iso`.
 */
export type Day = { readonly iso: string };

export const isDay = (value: unknown): value is Day =>
  typeof value === 'object' && value !== null && 'iso' in value;

/** The day on which a moment falls here. */
export const dayAt = (moment: Date | number): Day => ({ iso: isoDay(moment) });

export const thisDay = () => dayAt(new Date());

/** Local midnight of the day. */
export const midnight = ({ iso }: Day): Date => readIsoDay(iso) ?? new Date(NaN);

/** The day that a record has as a text, or a form by now as a `Day`; null without one. */
export function readDay(given: Day | string | null | undefined, pattern?: string): Day | null {
  if (isDay(given)) return given;
  const date = readUserDate(given, pattern);
  return date && dayAt(date);
}

/** The day as the user reads it; empty without one. */
export const dayText = (day: Day | null | undefined): string => (day ? userDate(midnight(day)) : '');

/** A record on its way to the server: a day that was touched is a `Day`, any other one the text that came. */
export type WithDays<Stored, Names extends keyof Stored> = Omit<Stored, Names> & {
  [Name in Names]?: Stored[Name] | Day;
};
