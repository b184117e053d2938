/*
 * Renders the strip of swipe actions to check which buttons react to a press and which accept a
 * colour.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { IconBadge } from '#/ui/buttons/IconBadge';
import { type SwipeAction, SwipeActionButton } from './SwipeActionButton';

test.each<[string, Partial<SwipeAction> & Pick<SwipeAction, 'type'>, string, number]>([
  ['an action', { type: 'Edit' }, 'Edit', 1],
  ['a disabled action', { type: 'Edit', disabled: true }, 'Edit', 0],
  ['progress', { type: 'Progress', progressTitle: 'Copying...' }, 'Copying...', 0],
])('%s: %j', (_, action, label, count) => {
  const onPress = jest.fn();
  // Each case gets a handler, so a count of 0 means that the press was blocked.
  render(<SwipeActionButton rightActions={[{ ...action, onPress }]} />);
  fireEvent.press(screen.getByText(label));
  expect(onPress).toHaveBeenCalledTimes(count);
});

test('only some actions take a colour', () => {
  render(
    <SwipeActionButton
      leftActions={[{ type: 'Archive', color: '#ff0000' }]}
      rightActions={[{ type: 'Edit', color: '#ff0000' }]}
    />,
  );
  // The left group is drawn first: Archive keeps its usual colour, Edit takes the red one.
  const colors = screen.UNSAFE_getAllByType(IconBadge).map((badge) => badge.props.color);
  expect(colors).toEqual(['#317d5b', '#ff0000']);
});
