import { fireEvent, render, screen } from '@testing-library/react-native';

import { FormFrame } from './FormFrame';

test.each([
  ['screen', 'Save', 'Butcher Breeder'],
  ['sheet', 'SAVE', 'Save changes...'],
] as const)('a form as %s saves once and can be left', (as, label, whileSaving) => {
  const onPress = jest.fn();
  const onClose = jest.fn();
  const form = (isSaving: boolean) => (
    <FormFrame as={as} save={{ title: 'SAVE', isSaving, onPress }} title="Butcher Breeder" onClose={onClose}>
      {null}
    </FormFrame>
  );
  render(form(false));
  fireEvent.press(screen.getByText(label));
  fireEvent.press(screen.getByLabelText('Close'));
  expect([onPress, onClose].map((call) => call.mock.calls.length)).toEqual([1, 1]);

  screen.rerender(form(true));
  expect(screen.queryByText(label)).toBeNull();
  fireEvent.press(screen.getByText(whileSaving));
  expect(onPress).toHaveBeenCalledTimes(1);
});
