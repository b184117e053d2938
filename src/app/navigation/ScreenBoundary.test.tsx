/*
 * Draws a stack of one screen that throws, then mends its data and presses the retry button, to
 * see the same screen drawn after all.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { makeStack } from '#/app/navigation/makeStack';
import { AppText } from '#/ui/core/AppText';

jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));

test('a screen that breaks says so, and can be tried again', async () => {
  // Without `kits` the `join` throws while drawing; the cast only quiets the type checker.
  const litter: { kits?: string[] } = {};
  const Stack = makeStack({ Litters: () => <AppText>{(litter.kits as string[]).join()}</AppText> });
  // React logs errors that a boundary catches, which would fill the test output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  render(<Stack />, { wrapper: NavigationContainer });
  expect(await screen.findByText("This screen couldn't be loaded")).toBeTruthy();
  log.mockRestore();

  litter.kits = ['Clover', 'Daisy'];
  await act(async () => void fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('Clover,Daisy')).toBeTruthy();
});
