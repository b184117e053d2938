import { act, renderHook } from '@testing-library/react-native';

import { showAlert } from '#/platform/alert';
import { isReachable, watchReachability } from '#/platform/network';
import { useCheckedForm } from './useCheckedForm';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/network', () => ({ isReachable: jest.fn(), watchReachability: jest.fn() }));

const wrong = { email: 'No address', password: 'No password' };
const right = { email: '', password: '' };

function renderForm(check: () => typeof wrong, send = jest.fn()) {
  const { result } = renderHook(() => useCheckedForm({ check, send }));
  const submit = () => act(async () => result.current.submit());
  return { result, submit, send };
}

/** What the system says at once, and what when it knows. */
function reachable(atOnce: boolean | null, later?: boolean) {
  jest.mocked(isReachable).mockResolvedValue(atOnce);
  jest.mocked(watchReachability).mockImplementation((tell) => {
    tell(null);
    void Promise.resolve().then(() => tell(later ?? atOnce));
    return () => {};
  });
}

test.each([
  [false, false],
  [null, false],
])('without a network (%s, then %s) nothing is checked', async (atOnce, later) => {
  reachable(atOnce, later);
  const { result, submit, send } = renderForm(() => wrong);
  await submit();
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Network Connection' }));
  expect(result.current.messages).toEqual({});
  expect(send).not.toHaveBeenCalled();
});

test('a phone that has just started is given the time to find its network', async () => {
  reachable(null, true);
  const { submit, send } = renderForm(() => right);
  await submit();
  expect(send).toHaveBeenCalled();
});

test('everything wrong is told at once, and forgotten where the user writes again', async () => {
  reachable(true);
  const { result, submit, send } = renderForm(() => wrong);
  await submit();
  expect(result.current.messages).toEqual(wrong);
  expect(send).not.toHaveBeenCalled();
  act(() => result.current.typed('email', ''));
  expect(result.current.messages).toEqual(wrong);
  act(() => result.current.typed('email', 'a'));
  expect(result.current.messages).toEqual({ ...wrong, email: '' });
});

test('a form is sent once at a time', async () => {
  reachable(true);
  let finish = () => {};
  const send = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const { submit } = renderForm(() => right, send);
  await submit();
  await submit();
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => finish());
  await submit();
  expect(send).toHaveBeenCalledTimes(2);
});
