/*
 * Checks that a close function kept from one opening of a sheet has no effect on a later opening.
 */
import { renderHook } from '@testing-library/react-native';

import { useOwnClose } from './useOwnClose';

test('a form that was left closes nothing that was opened after it', () => {
  const close = jest.fn();
  const { result, rerender } = renderHook(({ isOpen }: { isOpen: boolean }) => useOwnClose(isOpen, close), {
    initialProps: { isOpen: true },
  });
  const closeFirst = result.current;
  rerender({ isOpen: true });
  closeFirst();
  expect(close).toHaveBeenCalledTimes(1);

  // Closing and reopening starts a new opening: the kept function now does nothing, while the
  // current one still closes.
  rerender({ isOpen: false });
  rerender({ isOpen: true });
  closeFirst();
  expect(close).toHaveBeenCalledTimes(1);
  result.current();
  expect(close).toHaveBeenCalledTimes(2);
});
