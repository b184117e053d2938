/*
 * Presses the floating button in both of its forms: with a list, where a press opens the dial, and
 * without one, where it acts directly.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { QuickActionButton } from './QuickActionButton';

test('an action runs once the open dial has gone, so that it can open a sheet', () => {
  const seen: string[] = [];
  render(
    <QuickActionButton
      actions={[
        {
          itemType: 'PDF',
          // Notes what is on screen at the moment the action runs, since afterwards the dial would
          // be gone either way.
          onPress: () => seen.push(screen.queryByText('PDF') ? 'beside the dial' : 'alone'),
        },
        { itemType: 'Copy Data', title: 'Copy all' },
      ]}
    />,
  );
  fireEvent.press(screen.getByLabelText('Add'));
  expect(screen.queryByText('Copy Data')).toBeNull();
  fireEvent.press(screen.getByText('Copy all'));
  // This item has no `onPress`, so choosing it runs nothing.
  expect(seen).toEqual([]);
  fireEvent.press(screen.getByLabelText('Add'));
  fireEvent.press(screen.getByText('PDF'));
  expect(seen).toEqual(['alone']);
});

// Zero counts as no height given and falls back to 12.
test.each([
  [undefined, 12],
  [0, 12],
  [50, 50],
])('a single button acts at once and stands %p higher: %p', (bottomHeight, space) => {
  const onPress = jest.fn();
  render(
    <QuickActionButton actions={null} actiontype="Print" bottomHeight={bottomHeight} onPress={onPress} />,
  );
  expect(screen.root).toHaveStyle({ bottom: 20, paddingBottom: space });
  fireEvent.press(screen.getByLabelText('Print'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
