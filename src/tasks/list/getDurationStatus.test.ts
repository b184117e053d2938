import { addDays, today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';
import { getDurationStatus } from './getDurationStatus';

test.each([
  [-1, 'expired', '#dd4b39'],
  [0, 'today', '#dd4b39'],
  [1, '1 day', '#dd4b39'],
  [2, '2 days', '#f39c12'],
  [7, '7 days', '#f39c12'],
  [8, undefined, undefined],
])('a task due in %s days', (days, text, color) => {
  const status = getDurationStatus(userDate(addDays(today(), days)), today());
  expect([status?.text, status?.color]).toEqual([text, color]);
});
