import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { noRange, pickedRange, rangeText } from './reportRange';

test('a range without an end lasts until today, and without a start it is none', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 22) });
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  const range = pickedRange('2026-03-01', '');
  expect(range).toEqual({ from: '2026-03-01', to: '2026-03-09' });
  expect(range && rangeText(range)).toBe('From 01/03/2026 To 09/03/2026');
  expect(pickedRange('', '2026-03-09')).toBeNull();
  expect(pickedRange('Invalid date', '')).toBeNull();
  expect(rangeText(noRange)).toBe('');
});
