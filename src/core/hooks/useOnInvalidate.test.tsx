/*
 * Follows one record through a failed first request and two returns of the network, the first with
 * its screen in front and the second with it behind another. A fake navigation object supplies the
 * focus state and the focus listener, and the calls of `ask` show when a request was really sent.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { AppEventBus } from '#/core/events';
import { accepted } from '#/core/requests/Answer';
import { countServerChange } from '#/core/requests/serverChanges';
import { useCachedRecord } from './useCachedRecord';

test('a record asks again when the network is back, behind another screen not before the user returns', async () => {
  let isFocused = true;
  let comeBack = () => {};
  const addListener = (_: string, listener: () => void) => {
    comeBack = listener;
    return () => {};
  };
  const navigation = { addListener, isFocused: () => isFocused } as unknown as NavigationProp<ParamListBase>;
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const ask = jest.fn(async () => accepted([{ id: 1 }]));
  // Holds for the first call alone; later calls get the list.
  ask.mockRejectedValueOnce(new Error('Network request failed'));
  const source = { ask };
  const { result } = renderHook(() => useCachedRecord(source), { wrapper });
  await act(async () => {});
  expect(result.current.hasFailed).toBe(true);

  const returnOfNetwork = () =>
    act(async () => {
      // Counted before the event, because the event leads to `reloadIfStale`.
      countServerChange();
      AppEventBus.publish('NoNetwork', { isConnected: true });
    });
  await returnOfNetwork();
  expect(result.current).toMatchObject({ record: [{ id: 1 }], hasFailed: false });

  isFocused = false;
  await returnOfNetwork();
  expect(ask).toHaveBeenCalledTimes(2);
  await act(async () => comeBack());
  // The first return uses up the postponed reload, so this second one adds no request: one failed,
  // one in front, one on return make three.
  await act(async () => comeBack());
  expect(ask).toHaveBeenCalledTimes(3);
});
