/*
 * Sets the two controls against each other: the switch shows a touch at once, the radio button
 * waits for its owner.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppRadioButton } from './AppRadioButton';
import { ToggleSwitch } from './ToggleSwitch';

const onToggle = jest.fn();
beforeEach(() => onToggle.mockClear());

test("a switch follows a touch until its owner's value comes again", () => {
  // Makes a new element each time, so the rerender below passes new props with the same `isOn`.
  const view = () => <ToggleSwitch isOn offLabel="Buck" onLabel="Doe" onToggle={onToggle} />;
  render(view());
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  expect(screen.getByText('Buck')).toBeTruthy();
  fireEvent.press(screen.getByRole('switch', { checked: false }));
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  expect(onToggle.mock.calls).toEqual([[false], [true], [false]]);
  screen.rerender(view());
  expect(screen.getByText('Doe')).toBeTruthy();
});

test('a radio button reports, and leaves the mark to its owner', () => {
  render(<AppRadioButton checked onToggle={onToggle} />);
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  // The second press reports true although the mark never moved: the button remembers what it last
  // reported.
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});
