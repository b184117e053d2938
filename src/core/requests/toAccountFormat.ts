import { dayText, isDay } from '#/core/dates/Day';
import { accountUnit, amountIn, isWeight } from '#/core/weights/weightUnits';

/** A replacer for `JSON.stringify`: days and weights get the account's current date format and unit. */
export function toAccountFormat(_name: string, value: unknown): unknown {
  if (isDay(value)) return dayText(value);
  return isWeight(value) ? amountIn(accountUnit(), value) : value;
}

/** Whether a body has a day or a weight, which depend on the account's formats. */
export const hasDayOrWeight = (body: unknown): boolean =>
  typeof body === 'object' &&
  body !== null &&
  (isDay(body) || isWeight(body) || Object.values(body).some(hasDayOrWeight));
