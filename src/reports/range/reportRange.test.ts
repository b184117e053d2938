/*
 * Checks the text of a range and how picked days become one.
 */
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { noRange, pickedRange, rangeText } from './reportRange';

test("a range reads in the user's date format, and none is empty", () => {
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  expect(rangeText({ from: '2026-03-01', to: '2026-03-09' })).toBe('From 01/03/2026 To 09/03/2026');
  expect(rangeText(noRange)).toBe('');
});

test.each([
  ['a first day alone lasts until today', ['2026-03-01', '2026-03-01'], ['2026-03-01', '2026-03-09']],
  ['two days stay', ['2026-03-01', '2026-03-04'], ['2026-03-01', '2026-03-04']],
  ['nothing picked is no range', ['', ''], ['', '']],
])('%s', (_name, [first = '', last = ''], [from, to]) => {
  // Stops the clock at 9 March 2026, as months count from 0. At 22:00 local time, a day taken from
  // UTC would already be the 10th in zones well west of it.
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 22) });
  expect(pickedRange(first, last)).toEqual({ from, to });
  jest.useRealTimers();
});
