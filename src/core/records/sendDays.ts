import { changeDays, userDate, userPattern } from '#/core/dates/userDate';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { askSettings } from '#/core/settings/askSettings';

/**
 * Sends a body in which the user has entered days. The server reads them as the account writes them by now, which
 * another device may have changed, so that is asked first. Days that the stored record has too came from the server.
 */
export async function sendDays<Body, Data>(
  body: Body,
  send: (body: Body) => Promise<Answer<Data>>,
  stored?: object,
): Promise<Answer<Data>> {
  const pattern = userPattern();
  const known = daysIn(stored);
  const entered = new Set([...daysIn(body)].filter((text) => !known.has(text)));
  if (!entered.size) return send(body);
  const settings = await askSettings();
  if (isRefused(settings)) return { ...settings, data: null };
  const rewrite = (day: Date, text: string) => (entered.has(text) ? userDate(day) : text);
  return send(pattern === userPattern() ? body : changeDays(body, pattern, rewrite));
}

function daysIn(value: unknown): Set<string> {
  const found = new Set<string>();
  changeDays(value, userPattern(), (_, text) => (found.add(text), text));
  return found;
}
