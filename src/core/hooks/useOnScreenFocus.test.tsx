/*
 * Joins a paged list with the focus hook and counts the requests that a return to the screen
 * causes. The fake navigation hands its focus listener to `comeBack`, which the test calls as if
 * the user had returned. A return costs a request only if a server change was counted since the
 * list last loaded.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { usePagedList } from '#/core/hooks/usePagedList';
import { countServerChange } from '#/core/requests/serverChanges';
import { useOnScreenFocus } from './useOnScreenFocus';

test('whoever comes back to a list sees what was changed elsewhere, and costs nothing otherwise', async () => {
  let comeBack = () => {};
  const addListener = (_: string, listener: () => void) => {
    comeBack = listener;
    return () => {};
  };
  const navigation = { addListener } as unknown as NavigationProp<ParamListBase>;
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );

  const ask = jest.fn(async () => ({ status: 200, ok: true, data: [{ id: 1 }] }));
  const source = { pageSize: 10, ask, pageOf: (data: { id: number }[]) => ({ data, last_page: 1 }) };
  const { result } = renderHook(
    () => {
      const list = usePagedList(source, 'Active');
      useOnScreenFocus(list.reloadIfStale);
      return list;
    },
    { wrapper },
  );
  const asksAfter = async (step: () => void) => {
    // Forgets earlier calls but keeps the answer, so the number covers this step alone.
    ask.mockClear();
    await act(async () => step());
    return ask.mock.calls.length;
  };

  expect(await asksAfter(() => comeBack())).toBe(0);
  countServerChange();
  expect(await asksAfter(() => comeBack())).toBe(1);
  countServerChange();
  // This reload already takes in the change counted just before, so the next return finds nothing
  // stale.
  await act(async () => result.current.reload());
  expect(await asksAfter(() => comeBack())).toBe(0);
});
