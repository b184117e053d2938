import { monthWeeks } from '#/core/dates/months';
import { isoDay } from '#/core/dates/userDate';

test.each([
  ['a February from Sunday to Saturday', 2026, 1, 4, '2026-02-01', '2026-02-28'],
  ['a month that ends on a Saturday', 2023, 8, 5, '2023-08-27', '2023-09-30'],
  ['a December that runs into the next year', 2024, 11, 5, '2024-12-01', '2025-01-04'],
  ['a month on six weeks, in which the clocks change', 2025, 10, 6, '2025-10-26', '2025-12-06'],
])('%s has its whole weeks', (_, year, month, count, first, last) => {
  const weeks = monthWeeks(new Date(year, month, 17));
  const days = weeks.flat().map(isoDay);
  expect(weeks).toHaveLength(count);
  expect([days[0], days.at(-1), new Set(days).size]).toEqual([first, last, count * 7]);
});
