/** A calendar day as "YYYY-MM-DD": the only form in which the rabbitry keeps dates. */
export type Day = string;

export function dayOf(date: Date): Day {
  const digits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${digits(date.getMonth() + 1)}-${digits(date.getDate())}`;
}

/** Local midnight, as the app counts its days. */
export const millisOf = (day: Day) => new Date(`${day}T00:00:00`).getTime();

export function addDays(day: Day, days: number): Day {
  const date = new Date(`${day}T12:00:00`);
  date.setDate(date.getDate() + days);
  return dayOf(date);
}

export const daysBetween = (from: Day, to: Day) =>
  Math.round((Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / 86_400_000);

/** The Monday of the day's week. */
export function mondayOf(day: Day): Day {
  const weekday = new Date(`${day}T12:00:00`).getDay();
  return addDays(day, -((weekday + 6) % 7));
}

/** Writes a day in a pattern of the letters DD, MM, YYYY and YY. */
export function writeDay(day: Day, pattern: string): string {
  const [year = '', month = '', date = ''] = day.split('-');
  return pattern.replace('YYYY', year).replace('YY', year.slice(2)).replace('MM', month).replace('DD', date);
}

/** Reads a text written in the pattern, or one that starts with "YYYY-MM-DD"; null for anything else. */
export function readDay(text: unknown, pattern: string): Day | null {
  if (typeof text !== 'string') return null;
  const iso = /^(\d{4})-(\d{2})-(\d{2})/.exec(text);
  if (iso) return existing(iso[0]);
  const numbers = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text.trim());
  if (!numbers) return null;
  const [, first = '', second = '', year = ''] = numbers;
  const [month, date] = pattern.startsWith('DD') ? [second, first] : [first, second];
  return existing(`${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`);
}

function existing(day: Day): Day | null {
  const date = new Date(`${day}T12:00:00`);
  return !Number.isNaN(date.getTime()) && dayOf(date) === day ? day : null;
}

/** An age as cards show it: numbers with short unit letters. */
export function ageText(born: Day | null, today: Day): string {
  if (!born || born > today) return '';
  const days = daysBetween(born, today);
  if (days < 14) return `${days}d`;
  if (days < 84) return `${Math.floor(days / 7)}w ${days % 7}d`;
  const months = Math.floor(days / 30.4375);
  return months < 12 ? `${months}m` : `${Math.floor(months / 12)}y ${months % 12}m`;
}
