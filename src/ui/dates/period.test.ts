import { markOf } from './period';

const may = (day: number) => new Date(2023, 4, day);

test.each([
  ['a period', 3, 6, 'start between between end'],
  ['two days', 4, 5, 'start end'],
  ['a first day alone', 5, null, 'single'],
])('%s is marked from its first day to its last', (_, first, last, expected) => {
  const period = { first: may(first), last: last ? may(last) : null };
  const marks = [1, 2, 3, 4, 5, 6, 7, 8].map((day) => markOf(period, may(day)));
  expect(marks.filter(Boolean).join(' ')).toBe(expected);
  expect(marks.findIndex(Boolean)).toBe(first - 1);
});
