import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

dayjs.extend(customParseFormat);

type Moment = Date | number | null | undefined;

function write(moment: Moment, pattern: string) {
  const date = dayjs(moment ?? null);
  return date.isValid() ? date.format(pattern) : '';
}

function read(text: string | null | undefined, pattern: string) {
  const date = dayjs(text ?? null, pattern, true);
  return date.isValid() ? date.toDate() : null;
}

export const userPattern = () => GlobalSettings.DateFormat || 'MM/DD/YYYY';

/** A day in the user's date format; "" without one. */
export function userDate(moment: Moment) {
  return write(moment, userPattern());
}

export function userDateShort(moment: Moment) {
  return write(moment, GlobalSettings.DateFormatShort || userPattern());
}

/** Local midnight of a day in the user's date format; null unless the text is exactly that. */
export function readUserDate(text: string | null | undefined, pattern = userPattern()) {
  return read(text, pattern);
}

/** The moment's day in the device's time zone as "YYYY-MM-DD"; "" without one. */
export function isoDay(moment: Moment) {
  return write(moment, 'YYYY-MM-DD');
}

/** Local midnight of a "YYYY-MM-DD", which `new Date` would take for midnight in Greenwich. */
export function readIsoDay(text: string | null | undefined) {
  return read(text, 'YYYY-MM-DD');
}
