/*
 * Types into the breed field and reads back the rows it lists, then checks how a pick and a later
 * drawing by the owner change the text.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppSearchableDropDown } from './AppSearchableDropDown';

const field = () => screen.getByLabelText('Breed');
/**
 * Without rows this gives an empty array instead of throwing, which the cases that expect no
 * breeds need.
 */
const listed = () => screen.queryAllByRole('option').map((row) => within(row).getByText(/./).props.children);

// Case is ignored, and "(" is ordinary text, not the start of a pattern. Empty text lists nothing,
// although every breed contains it.
test.each([
  ['lop', ['American Fuzzy Lop', 'English Lop', 'French Lop', 'Holland Lop', 'Mini Lop']],
  ['REX', ['Mini Rex', 'Rex']],
  ['(', []],
  ['', []],
])('typing %p lists %p', (text, breeds) => {
  const onChangeText = jest.fn();
  render(<AppSearchableDropDown value="" onChangeText={onChangeText} />);
  fireEvent.changeText(field(), text);
  expect(listed()).toEqual(breeds);
  expect(onChangeText).toHaveBeenCalledWith(text);
});

test('a breed from the list is taken once, and the owner has the last word', () => {
  const onChangeText = jest.fn();
  render(<AppSearchableDropDown value="" onChangeText={onChangeText} />);
  fireEvent.changeText(field(), 'rex');
  // Drops the call made by typing, so the next check counts only those of the pick.
  onChangeText.mockClear();
  fireEvent.press(screen.getByText('Mini Rex'));
  expect(onChangeText.mock.calls).toEqual([['Mini Rex']]);
  expect(field().props.value).toBe('Mini Rex');
  expect(listed()).toEqual([]);

  // The owner passes '' again despite the reported pick, and the field must follow it.
  screen.rerender(<AppSearchableDropDown value="" onChangeText={onChangeText} />);
  expect(field().props.value).toBe('');
});
