/*
 * Checks which rows the hook leaves for a typed text, given as indexes into one small shared list,
 * and that cancelling brings the whole list back.
 */
import { act, renderHook } from '@testing-library/react-native';

import { type SearchRule, useListSearch } from './useListSearch';

const rows = [
  { name: 'Daisy : 12', email: 'barn@rabbits.test' },
  { name: 'Hazel: 7', email: null },
  { name: 'daisy May', email: 'May@rabbits.test' },
];
type Row = (typeof rows)[0];
const byName = ({ name }: Row) => name;

test.each<[string, Partial<SearchRule<Row>>, string[], number[]]>([
  ['whatever its case', {}, ['DAISY'], [0, 2]],
  ['in several texts', { texts: ({ name, email }) => [name, email] }, ['may@'], [2]],
  ['not for blanks alone', {}, ['12', '  '], [0, 1, 2]],
  ['with its blanks', {}, [' :'], [0]],
  ['for blanks where asked to', { findsBlanks: true }, [' m', ' '], [0, 1, 2]],
])('looks for the text %s', (_, rule, typed, found) => {
  const { result } = renderHook(() => useListSearch(rows, { texts: byName, ...rule }));
  // Each text gets its own `act`, so a later one replaces the earlier: "12" leaves row 0, then two
  // blanks clear the search and all three rows return.
  for (const text of typed) act(() => result.current.search(text));
  expect(result.current.found).toEqual(found.map((index) => rows[index]));
  act(() => result.current.cancel());
  expect(result.current.found).toEqual(rows);
});
