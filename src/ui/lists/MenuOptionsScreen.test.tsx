/*
 * Presses an option in one case and the header's check in the other, and follows what the opener
 * hears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { MenuOptionsScreen } from './MenuOptionsScreen';

test.each([
  ['Income', 'Income'],
  ['Check', ''],
])('a press on %s tells the opener, whose options stay as they are, and goes back', (pressed, told) => {
  const options = [
    { id: 1, name: 'All', isSelected: true },
    { id: 2, name: 'Income' },
  ];
  // Both callbacks write into one list, so the order is tested too: first the name, then the way
  // back.
  const events: string[] = [];
  render(
    <MenuOptionsScreen
      navigation={{ goBack: () => events.push('back') }}
      route={{
        params: { options, onSelect: (name) => events.push(`"${name}"`), categoryPickerOptions: {} },
      }}
    />,
  );
  // `Check` isn't a text on the screen, so it is looked up by its accessibility label.
  fireEvent.press(screen.queryByText(pressed) ?? screen.getByLabelText(pressed));
  expect(events).toEqual([`"${told}"`, 'back']);
  expect(options).toEqual([
    { id: 1, name: 'All', isSelected: true },
    { id: 2, name: 'Income' },
  ]);
});
