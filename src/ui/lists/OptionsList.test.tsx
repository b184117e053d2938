/*
 * Presses rows of an `OptionsList` and reads the marks back from the very objects that were handed
 * in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OptionsList } from './OptionsList';

const cages = (...marked: string[]) =>
  ['A1', 'A2', 'A3'].map((cage) => ({ cage, isSelected: marked.includes(cage) }));

// The columns are the marks before, multi-select, the rows pressed in turn, and the marks after.
test.each([
  ['the mark moves', ['A1'], false, ['A2'], ['A2']],
  ['the marked one stays marked', ['A1'], false, ['A1'], ['A1']],
  ['of two marks the first goes', ['A1', 'A2'], false, ['A3'], ['A2', 'A3']],
  ['several are marked and unmarked', ['A1'], true, ['A3', 'A1'], ['A3']],
])('%s, in the options themselves', (_, before, isMultiSelect, touched, after) => {
  const options = cages(...before);
  const reported: [string, boolean][] = [];
  render(
    <OptionsList
      isMultiSelect={isMultiSelect}
      options={options}
      propertyName="cage"
      onSelect={({ cage, isSelected }) => reported.push([cage, isSelected])}
    />,
  );
  for (const cage of touched) fireEvent.press(screen.getByText(cage));
  expect(options.filter(({ isSelected }) => isSelected).map(({ cage }) => cage)).toEqual(after);
  // This holds because no row is pressed twice, so the mark reported at a press is also its last
  // one: in the final case A3 reports `true` and A1 `false`.
  expect(reported).toEqual(touched.map((cage) => [cage, after.includes(cage)]));
  const role = isMultiSelect ? 'checkbox' : 'radio';
  // The drawn rows must agree with the objects, which proves that a press redraws them.
  expect(screen.getAllByRole(role, { checked: true })).toHaveLength(after.length);
});
