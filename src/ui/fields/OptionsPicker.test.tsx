import { fireEvent, render, screen } from '@testing-library/react-native';

import { OptionsPicker } from './OptionsPicker';

const small = { id: 1, name: 'Small' };
const large = { id: 2, name: 'Large' };
const onSelect = jest.fn();
const picker = { options: [small, large], title: 'Size', onSelect };

test('the field keeps its option until the owner passes another or the dialog opens', () => {
  render(<OptionsPicker {...picker} selectedOption={small} />);
  fireEvent.press(screen.getByText('Small'));
  fireEvent.press(screen.getByText('Large'));
  expect(onSelect).toHaveBeenCalledWith(large);
  expect(screen.queryByText('Large')).toBeNull();

  screen.rerender(<OptionsPicker {...picker} selectedOption={large} />);
  expect(screen.getByText('Large')).toBeTruthy();
  screen.rerender(<OptionsPicker {...picker} selectedOption={null} />);
  fireEvent.press(screen.getByText('Large'));
  expect(screen.getAllByText('Large')).toHaveLength(1);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('says that there is nothing to choose, and stays closed while disabled', () => {
  render(<OptionsPicker {...picker} disabled options={[]} />);
  fireEvent.press(screen.getByText('Size'));
  expect(screen.queryByText('Select Size')).toBeNull();
  screen.rerender(<OptionsPicker {...picker} options={[]} />);
  fireEvent.press(screen.getByText('Size'));
  expect(screen.getByText('No sizes found!')).toBeTruthy();
});
