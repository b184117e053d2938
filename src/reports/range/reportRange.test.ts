import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { noRange, rangeText } from './reportRange';

test("a range reads in the user's date format, and none is empty", () => {
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  expect(rangeText({ from: '2026-03-01', to: '2026-03-09' })).toBe('From 01/03/2026 To 09/03/2026');
  expect(rangeText(noRange)).toBe('');
});
