import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AppText } from '#/ui/core/AppText';
import { SortPicker } from './SortPicker';

let events: string[];
beforeEach(() => {
  events = [];
});

/** Draws again at every choice, with the sheet's flag still set until it has closed. */
function Kits({ isNewUi = true }) {
  const [order, setOrder] = useState('ID');
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <AppText onPress={() => setOpen(true)}>Sort</AppText>
      <SortPicker
        isNewUi={isNewUi}
        items={['ID', 'Born (asc)']}
        modalVisible={isOpen}
        selectedItem={order}
        onChange={(item) => {
          events.push(item);
          setOrder(item);
        }}
        onClose={() => {
          events.push('closed');
          setOpen(false);
        }}
      />
    </>
  );
}

const isShown = () => screen.queryByText('Born (asc)') !== null;

test('a choice is told at once, closes the sheet for good, and is marked the next time', () => {
  render(<Kits />);
  fireEvent.press(screen.getByText('Sort'));
  fireEvent.press(screen.getByText('Born (asc)'));
  expect(events).toEqual(['Born (asc)', 'closed']);
  expect(isShown()).toBe(false);
  fireEvent.press(screen.getByText('Sort'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Born/);
});

test.each([
  ['the new look stays open', true, [], true],
  ['the plain one closes', false, ['closed'], false],
])('touched beside the sheet, %s', (_, isNewUi, told, stays) => {
  render(<Kits isNewUi={isNewUi} />);
  fireEvent.press(screen.getByText('Sort'));
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(events).toEqual(told);
  expect(isShown()).toBe(stays);
});
