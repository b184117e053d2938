import { mergePage } from './mergePage';

const rows = (...ids: number[]) => ids.map((id) => ({ id }));
const span = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

test.each([
  ['a first page of nothing known', [], [1, 2, 3], 1, false, [1, 2, 3]],
  ['the next page', [1, 2, 3], [4, 5, 6], 2, false, [1, 2, 3, 4, 5, 6]],
  [
    'a page of new records, before those that it pushes down',
    span(1, 9),
    [14, 15, 16],
    2,
    false,
    [1, 2, 3, 14, 15, 16, 4, 5, 6, 7, 8, 9],
  ],
  ['a record that moved up a page', span(1, 9), [3, 4, 5], 2, false, span(1, 9)],
  ['a record that moved down a page', span(1, 9), [9, 1, 2], 1, false, [9, ...span(1, 8)]],
  ['deletions elsewhere', span(1, 9), [1, 4, 5], 1, false, [1, ...span(4, 9)]],
  ['the last page, after deletions elsewhere', span(1, 9), [4, 5], 2, true, [1, 2, 3, 4, 5]],
  ['a last page that has become empty', span(1, 9), [], 2, true, [1, 2, 3]],
  ['a rabbitry that has become empty', span(1, 9), [], 1, true, []],
  ['a page beyond a gap', [1, 2], [7, 8], 3, false, [1, 2, 7, 8]],
])('%s', (_case, known, arrived, page, isLast, expected) => {
  expect(mergePage(rows(...known), rows(...arrived), { page, pageSize: 3, isLast })).toEqual(
    rows(...expected),
  );
});

test('only changed records become other objects', () => {
  const known = [
    { id: 1, parents: [{ id: 7 }] },
    { id: 2, parents: [{ id: 7 }] },
  ];
  const arrived = [
    { id: 1, parents: [{ id: 7 }] },
    { id: 2, parents: [{ id: 8 }] },
  ];
  const merged = mergePage(known, arrived, { page: 1, pageSize: 2, isLast: true });
  expect(merged[0]).toBe(known[0]);
  expect(merged[1]).toBe(arrived[1]);
});
