import { daysBetween } from '#/core/dates/days';
import { readUserDate } from '#/core/dates/userDate';

const monthsPerDay = 0.0328767;
const yearsPerDay = 0.00273973;

/** Rounds to two decimals first and then to one, so that an age has the same text wherever it is calculated. */
const rounded = (value: number) => Number(Number(value.toFixed(2)).toFixed(1));

function shortAge(days: number, daysOnly: boolean) {
  if (daysOnly) return `${days} days`;
  const parts = [];
  if (days >= 7) parts.push(`${Math.floor(days / 7)} w`);
  if (days > 0 && days % 7) parts.push(`${days % 7} d`);
  return parts.join(' ') || '--';
}

function longAge(days: number) {
  const months = rounded(days * monthsPerDay);
  if (Math.round(months) < 12) return `${months < 1 ? 0 : months} Mo`;
  const years = rounded(days * yearsPerDay);
  return `${years} ${years > 1 ? 'yrs' : 'yr'}`;
}

/** The age of an animal; "--" without a birthday. `birthday` is in the user's date format. */
export function ageCalculator(birthday: string | null | undefined, short = false, daysOnly = false) {
  const born = readUserDate(birthday);
  if (!born) return '--';
  const age = daysBetween(born, new Date());
  if (short && age === 0) return 'Today';
  // Tomorrow is less than 24 hours away, so it counts as 0 days, the day after it as -1, and so on.
  const days = age < 0 ? age + 1 : age;
  return short ? shortAge(days, daysOnly) : longAge(days + 1);
}
