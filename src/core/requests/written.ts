import { dayText, isDay } from '#/core/dates/Day';
import { accountUnit, amountIn, isWeight } from '#/core/weights/weightUnits';

/** For `JSON.stringify`: days and weights as the account writes them at this moment. All else stays. */
export function written(_name: string, value: unknown): unknown {
  if (isDay(value)) return dayText(value);
  return isWeight(value) ? amountIn(accountUnit(), value) : value;
}

/** Whether a body holds something that accounts write in their own way. */
export const isAccountsOwn = (body: unknown): boolean =>
  typeof body === 'object' &&
  body !== null &&
  (isDay(body) || isWeight(body) || Object.values(body).some(isAccountsOwn));
