import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { noRange, rangeText } from './reportRange';
import { takeRange } from './takeRange';

test("a range reads in the user's date format, and none is empty", () => {
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  expect(rangeText({ from: '2026-03-01', to: '2026-03-09' })).toBe('From 01/03/2026 To 09/03/2026');
  expect(rangeText(noRange)).toBe('');
});

test.each([
  ['a first day alone', '2026-03-01', '2026-03-01', '2026-03-09'],
  ['two days', '2026-03-01', '2026-03-04', '2026-03-04'],
])('%s: the range ends as the user expects', (_name, from, to, end) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 22) });
  const onChange = jest.fn();
  takeRange(from, to, onChange);
  expect(onChange).toHaveBeenCalledWith({ from, to: end });
  jest.useRealTimers();
});
