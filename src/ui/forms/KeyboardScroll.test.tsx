/*
 * Checks two ways in which a KeyboardScroll moves: to the focused field when the frame's height is
 * reported, and to the first error message after a failed save. Nothing is laid out in a test, so
 * the window positions of frame, field and messages come from mocked measureInWindow calls, and
 * scroll and layout events are fired by hand. The outcome is read from a spy on scrollTo.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, TextInput, View } from 'react-native';

import { FieldError } from '#/ui/fields/FieldError';
import { KeyboardScroll } from './KeyboardScroll';

type Measured = (x: number, y: number, width: number, height: number) => void;

/**
 * The component reads only contentOffset.y itself; the event is also handed on to the scroll
 * direction hook.
 */
const scrolledTo = (y: number) => ({
  nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 300 } },
});

const measured = (top: number, height: number) => (tell: Measured) => tell(0, top, 390, height);

// First row: the frame starts at 100, so the field spans 380 to 432, or 360 to 452 with the margin
// of 20. The end of that in a height of 300 needs an offset of 452 - 300 = 152.
test.each([
  ['a field behind the keyboard', 0, 480, 52, { y: 152 }],
  ['a field higher than the space that is left', 0, 300, 600, { y: 180 }],
  ['a field above the part in view', 400, 50, 52, { y: 330 }],
  ['a field in view', 0, 200, 52, undefined],
])(
  'when the keyboard takes its space, %s moves by no more than it must',
  (_, scrolled, top, height, place) => {
    const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockReset();
    jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(measured(100, 300));
    // The field carries its own measureInWindow, because the one on View.prototype now answers for
    // the frame.
    const field = Object.assign(Object.create(null), { measureInWindow: measured(top, height) });
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);

    render(
      <KeyboardScroll>
        <View testID="form" />
      </KeyboardScroll>,
    );
    // The scroll has to come before the layout event, which measures at once and adds the offset
    // known by then.
    fireEvent.scroll(screen.getByTestId('form'), scrolledTo(scrolled));
    fireEvent(screen.getByTestId('frame'), 'layout', { nativeEvent: { layout: { height: 300 } } });
    // Without a call to scrollTo this is undefined, which is what the last row expects.
    expect(scrollTo.mock.lastCall?.[0]).toEqual(place);
    jest.restoreAllMocks();
  },
);

test('whoever saves at the foot of a long form is taken to the first field that is wrong', () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockReset();
  // Used up in order of measuring: the first message at -300, then the frame at 100. That gives
  // -400 + 500 - 80 = 20. The 150 is left for a second message, whose measuring would add a second
  // call.
  const tops = [-300, 100, 150];
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => measured(tops.shift() ?? 0, 20)(tell));
  const form = (isWrong: boolean) => (
    <KeyboardScroll>
      <View testID="form" />
      {isWrong && <FieldError text="Name is required." />}
      {isWrong && <FieldError text="Cage is required." />}
    </KeyboardScroll>
  );
  render(form(false));
  fireEvent.scroll(screen.getByTestId('form'), scrolledTo(500));
  screen.rerender(form(true));
  // The measuring waits for an animation frame, which the fake timers hold back until here.
  act(() => jest.runAllTimers());
  expect(scrollTo.mock.calls).toEqual([[{ y: 20 }]]);
  jest.useRealTimers();
  jest.restoreAllMocks();
});
