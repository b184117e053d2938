/*
 * Checks which handlers the left button of a Header runs, which right actions get a button, and
 * when the notification badge shows. The cases render the real header and press its buttons by
 * their accessible names, which are the values of the action enums.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LeftActionType, RightActionType } from '#/core/enums/headerActions';

import { Header } from './Header';

// Back runs its own handler and then goes back, close goes back only if it has no handler, and
// cancel never goes back by itself.
test.each([
  [undefined, false, 'back'],
  [LeftActionType.back, true, 'own, back'],
  [LeftActionType.close, false, 'back'],
  [LeftActionType.close, true, 'own'],
  [LeftActionType.cancel, false, ''],
  [LeftActionType.cancel, true, 'own'],
])('left action %s, with a handler of its own: %s', (leftAction, hasOwn, expected) => {
  // Both handlers write to one list, so the order is checked along with the calls.
  const events: string[] = [];
  render(
    <Header
      leftAction={leftAction}
      leftOnPress={hasOwn ? () => events.push('own') : undefined}
      navigation={{ goBack: () => events.push('back') }}
      title="Edit"
    />,
  );
  // Without a left action the header falls back to back, so the button must be called "Back".
  fireEvent.press(screen.getByRole('button', { name: leftAction ?? 'Back' }));
  expect(events.join(', ')).toBe(expected);
});

test('right actions: a disabled one stays silent, and one without a drawing takes no place', () => {
  const onPress = jest.fn();
  render(
    <Header
      leftAction={LeftActionType.none}
      rightActions={[
        { type: RightActionType.save, onPress, isDisabled: true },
        { type: RightActionType.download, onPress },
        { type: RightActionType.filter, onPress },
      ]}
    />,
  );
  // Save and filter make two; download has neither icon nor word in the header's tables and is
  // left out.
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The badge needs both the notification type and a count above zero: a filter with a count of 3
// shows none.
test.each([
  [{ type: RightActionType.notification, notificationCount: 3 }, true],
  [{ type: RightActionType.notification, notificationCount: 0 }, false],
  [{ type: RightActionType.filter, notificationCount: 3 }, false],
])('the badge of %j shows: %s', (action, isShown) => {
  render(<Header rightActions={[action]} />);
  expect(screen.queryByText(/\d/) !== null).toBe(isShown);
});
