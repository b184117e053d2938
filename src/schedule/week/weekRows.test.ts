import { isoDay } from '#/core/dates/userDate';

import { weekRows } from './weekRows';

jest.mock('#/core/settings/GlobalSettings', () => ({ GlobalSettings: { DateFormat: 'DD/MM/YYYY' } }));

const days = (...rows: Parameters<typeof weekRows>) =>
  weekRows(...rows).map(({ start, end }) => `${isoDay(start)} ${isoDay(end)}`);
const week = (start_date: string, end_date: string) => ({ start_date, end_date });

test.each([
  [
    'December leads into the next year',
    new Date(2026, 11, 23),
    6,
    '2026-12-21 2026-12-27',
    '2027-01-25 2027-01-31',
  ],
  [
    'a month that begins on a Monday',
    new Date(2026, 4, 31),
    6,
    '2026-05-25 2026-05-31',
    '2026-06-29 2026-07-05',
  ],
])('without weeks of the server: %s', (_case, today, count, first, last) => {
  const rows = days(null, today);
  expect([rows.length, rows[0], rows.at(-1)]).toEqual([count, first, last]);
  // One week alone says nothing about the others.
  expect(days([week('01/02/2026', '07/02/2026')], today)).toEqual(rows);
});

test("the server's weeks are read in the user's date format, whatever the time zone", () => {
  expect(days([week('02/03/2026', '08/03/2026'), week('2026-03-09', '2026-03-15')], new Date())).toEqual([
    '2026-03-02 2026-03-08',
    '2026-03-09 2026-03-15',
  ]);
});
