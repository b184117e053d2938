/*
 * Checks the wording of idle time against a clock that is held still, with day before month in the
 * dates.
 */
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { lastActivity } from './lastActivity';

const row = (...dates: string[]) => ({
  id: 1,
  name: 'Maple',
  raw_events: dates.map((date) => ({ date, subtype: 'breed' })),
});

test.each([
  [row('07/03/2026', '01/02/2026'), '2 Days'],
  [row('08/03/2026'), 'a day'],
  [row('09/03/2026'), '5 hours'],
  [row(), 'Since Creation'],
])('%j is inactive for %p', (breeder, days) => {
  // Months count from 0, so 2 is March. The first case has two events and goes by the first of
  // them.
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 5) });
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  expect(lastActivity(breeder).days).toBe(days);
});
