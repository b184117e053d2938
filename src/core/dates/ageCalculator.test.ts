import { ageCalculator } from '#/core/dates/ageCalculator';
import { addDays } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';

// The day after the clocks of North America went forward: less than 24 hours since yesterday's midnight.
const now = new Date(2024, 2, 11, 0, 30);
const ago = (days: number) => userDate(addDays(now, -days));

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [0, 'Today', 'Today', '0 Mo'],
  [1, '1 d', '1 days', '0 Mo'],
  [3, '3 d', '3 days', '0 Mo'],
  [14, '2 w', '14 days', '0 Mo'],
  [17, '2 w 3 d', '17 days', '0 Mo'],
  [91, '13 w', '91 days', '3 Mo'],
  [347, '49 w 4 d', '347 days', '11.4 Mo'],
  [348, '49 w 5 d', '348 days', '1 yr'],
  [530, '75 w 5 d', '530 days', '1.4 yrs'],
  [531, '75 w 6 d', '531 days', '1.5 yrs'],
  [-1, '--', '0 days', '0 Mo'],
  [-2, '--', '-1 days', '0 Mo'],
])('born %p days ago: %s, %s, %s', (days, short, inDays, long) => {
  expect([
    ageCalculator(ago(days), true),
    ageCalculator(ago(days), true, true),
    ageCalculator(ago(days)),
  ]).toEqual([short, inDays, long]);
});

test('without a birthday there is no age', () => {
  expect([ageCalculator(''), ageCalculator(null, true), ageCalculator('unknown')]).toEqual([
    '--',
    '--',
    '--',
  ]);
});
