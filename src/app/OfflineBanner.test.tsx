import { fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '#/platform/alert';
import { holdPage } from '#/platform/holdPage';
import { restartApp } from '#/platform/restart';
import { OfflineBanner } from './OfflineBanner';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/restart', () => ({ restartApp: jest.fn(async () => {}) }));

test('"Reload" asks before a phone throws away what was typed', () => {
  const release = holdPage();
  render(<OfflineBanner />);
  fireEvent.press(screen.getByLabelText('Reload'));
  expect(restartApp).not.toHaveBeenCalled();
  const [{ title, buttons }] = jest.mocked(showAlert).mock.lastCall!;
  expect(title).toBe('Discard your entries?');
  buttons?.at(-1)?.onPress?.();
  expect(restartApp).toHaveBeenCalledTimes(1);

  release();
  fireEvent.press(screen.getByLabelText('Reload'));
  expect(restartApp).toHaveBeenCalledTimes(2);
});
