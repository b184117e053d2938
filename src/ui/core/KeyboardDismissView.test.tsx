/*
 * Puts a control inside a plain view and presses first one, then the other, to show which handler
 * takes each press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, View } from 'react-native';

import { KeyboardDismissView } from './KeyboardDismissView';
import { TouchArea } from './TouchArea';

test('only a tap that no control takes closes the keyboard', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const onPress = jest.fn();
  render(
    <KeyboardDismissView>
      <View testID="form">
        <TouchArea accessibilityLabel="Save" onPress={onPress} />
      </View>
    </KeyboardDismissView>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(dismiss).not.toHaveBeenCalled();
  // The form has no handler, so `fireEvent` climbs to the one that the wrapper gives it.
  fireEvent.press(screen.getByTestId('form'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});
