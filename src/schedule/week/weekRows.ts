import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import { addDays } from '#/core/dates/days';
import { readIsoDay, readUserDate } from '#/core/dates/userDate';

/** The first and the last day of a week. */
export type Week = { start: Date; end: Date };

const readDay = (text: string) => readUserDate(text) ?? readIsoDay(text.slice(0, 10));

export function weekOf({ start_date, end_date }: ScheduleWeekEntry): Week | null {
  const [start, end] = [readDay(start_date), readDay(end_date)];
  return start && end && { start, end };
}

export const isSameWeek = (one: Week, other: Week) =>
  Number(one.start) === Number(other.start) && Number(one.end) === Number(other.end);

/** The rows of the grid: the server's weeks, or those from today's to the end of next month. */
export function weekRows(entries: readonly ScheduleWeekEntry[] | null, day: Date): Week[] {
  const weeks = entries?.flatMap((entry) => weekOf(entry) ?? []) ?? [];
  if (weeks.length > 1) return weeks;
  const end = new Date(day.getFullYear(), day.getMonth() + 2, 0);
  const rows: Week[] = [];
  let start = addDays(day, -((day.getDay() + 6) % 7));
  while (start <= end) {
    rows.push({ start, end: addDays(start, 6) });
    start = addDays(start, 7);
  }
  return rows;
}
