import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { changeDays, userDate, userPattern } from '#/core/dates/userDate';
import { askSettings } from '#/core/settings/askSettings';
import { inTurn } from './inTurn';

type Requests<Stored, Body, Data> = {
  /** The kind and id of each record that is sent: changes of one record wait for each other. */
  record: string | readonly string[];
  /** Asks the server for the record. */
  ask: () => Promise<Answer<Stored>>;
  /** Sends the whole record. */
  send: (body: Body) => Promise<Answer<Data>>;
};

/**
 * Saves a record that exists. A save sends it whole, so it begins with the newest one, over which `change` lays what
 * the user has touched: what somebody else has changed since the form was opened stays. When the newest one can't be
 * had, nothing is sent, and the answer is a refusal.
 */
export function saveOver<Stored extends object, Body, Data>(
  { record, ask, send }: Requests<Stored, Body, Data>,
  change: (newest: Stored) => Body,
): Promise<Answer<Data>> {
  return inTurn(record, async () => {
    const newest = await ask();
    const stored = isRefused(newest) ? null : newest.data;
    // A refused record comes as a message in its place, sometimes under a success status.
    if (!stored || 'message' in stored) return { ...newest, ok: false, data: newest.data as Data | null };
    const body = change(stored);
    const pattern = userPattern();
    const entered = newDays(body, stored);
    if (!entered.size) return send(body);
    // Another device may have changed how the account writes days, and the server would misread them.
    const settings = await askSettings();
    if (isRefused(settings)) return { ...settings, data: null };
    const rewrite = (day: Date, text: string) => (entered.has(text) ? userDate(day) : text);
    return send(pattern === userPattern() ? body : changeDays(body, pattern, rewrite));
  });
}

/** The days in the body that the stored record doesn't hold, as they are written. */
function newDays(body: unknown, stored: unknown): Set<string> {
  const daysIn = (value: unknown) => {
    const found = new Set<string>();
    changeDays(value, userPattern(), (_, text) => (found.add(text), text));
    return found;
  };
  const known = daysIn(stored);
  return new Set([...daysIn(body)].filter((text) => !known.has(text)));
}
