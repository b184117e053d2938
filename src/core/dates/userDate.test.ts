import { addDays, daysBetween } from '#/core/dates/days';
import { isoDay, readIsoDay, readUserDate, userDate } from '#/core/dates/userDate';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

const fourthOfMay = new Date(2023, 4, 4);
const useFormat = (DateFormat: string) => Object.assign(GlobalSettings, { DateFormat });

test.each([
  ['MM/DD/YYYY', '05/04/2023'],
  ['DD/MM/YYYY', '04/05/2023'],
])('the fourth of May in %s is %s, both ways', (format, text) => {
  useFormat(format);
  expect(userDate(fourthOfMay)).toBe(text);
  expect(readUserDate(text)).toEqual(fourthOfMay);
});

test.each(['', null, undefined, '13/25/2023', '02/30/2023', '2023-05-04', '05/04/23', 'soon'])(
  'the text %p is no date',
  (text) => {
    useFormat('MM/DD/YYYY');
    expect(readUserDate(text)).toBeNull();
    expect(userDate(readUserDate(text))).toBe('');
  },
);

// Faults here show in time zones west of Greenwich and where clocks change.
test('a day text means the day here', () => {
  expect(readIsoDay('2023-05-04')).toEqual(fourthOfMay);
  expect(isoDay(new Date(2023, 4, 4, 23, 59))).toBe('2023-05-04');
});

test('days are counted by the calendar, also where a clock changes', () => {
  for (const [from, to] of [
    [new Date(2024, 2, 9), new Date(2024, 2, 11)],
    [new Date(2024, 10, 2, 23, 30), new Date(2024, 10, 4, 0, 30)],
  ] as const) {
    expect(daysBetween(from, to)).toBe(2);
    expect(isoDay(addDays(from, 2))).toBe(isoDay(to));
  }
});
