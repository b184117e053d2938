import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppSearchableDropDowGenotype } from './AppSearchableDropDowGenotype';

const black = 'Black(aa B_ C_ D_ E_)';
const steel = 'Steel Black Otter(at_ B_ C_ D_ Es_)';
const lilac = 'Lilac(aa bb C_ dd E_)';

const field = () => screen.getByLabelText('Select Genotype');
const listed = () => [black, steel, lilac].filter((label) => screen.queryByText(label));

test('finds labels by the letters of a colour, and a chosen label by itself', () => {
  const onChangeText = jest.fn();
  const onSelect = jest.fn();
  render(
    <AppSearchableDropDowGenotype
      options={[black, steel, lilac]}
      onChangeText={onChangeText}
      onSelect={onSelect}
    />,
  );
  fireEvent(field(), 'focus');
  expect(listed()).toEqual([black, steel, lilac]);
  fireEvent.changeText(field(), 'black(');
  expect(listed()).toEqual([black, steel]);
  fireEvent.changeText(field(), '(_1');
  expect(listed()).toEqual([black, steel, lilac]);

  fireEvent.press(screen.getByText(black));
  expect(onChangeText).toHaveBeenLastCalledWith(black);
  expect(onSelect.mock.calls).toEqual([[black]]);
  expect(listed()).toEqual([]);
  fireEvent(field(), 'focus');
  expect(listed()).toEqual([black]);

  onChangeText.mockClear();
  fireEvent.press(screen.getByLabelText('Clear text'));
  expect(field().props.value).toBe('');
  expect(listed()).toEqual([black, steel, lilac]);
  expect(onChangeText).not.toHaveBeenCalled();
});
