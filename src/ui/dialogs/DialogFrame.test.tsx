import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { DialogFrame } from './DialogFrame';

const dialog = (props: { autoDismiss?: boolean; onRequestClose?: () => void }) => (
  <DialogFrame visible title="Warning" {...props}>
    <AppText>Two litters share a cage.</AppText>
  </DialogFrame>
);

test('the system closes it for the moment; an owner that still wants it brings it back', () => {
  const onRequestClose = jest.fn();
  render(dialog({ onRequestClose }));
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.getByText('Warning')).toBeTruthy();

  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Warning')).toBeNull();

  screen.rerender(dialog({ autoDismiss: true, onRequestClose }));
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(onRequestClose).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Warning')).toBeNull();
});
