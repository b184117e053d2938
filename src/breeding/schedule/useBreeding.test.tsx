import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { getQueueHistory } from '#/offline/queueHistory';
import { store } from '#/state/store';
import { type BreedingProps, useBreeding } from './useBreeding';

const acorn = { id: 2, name: 'Acorn', sex: 'doe' } as Breeder;
const boone = { id: 1, name: 'Boone', sex: 'buck' } as Breeder;
const plan = { id: 9, name: 'Boone & Acorn', date: '03/10/2026', breeders: [boone, acorn] } as BreedPlan;
const task = {
  id: 40,
  items: [{ breed_chain: { id: 7, name: 'Default', items: [] }, events: [] }],
} as unknown as Task;

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});

async function saveOffline(props: Partial<BreedingProps>) {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  const host = { afterSave: jest.fn(), closeModal: jest.fn() };
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useBreeding({ ...props, ...host }), { wrapper });
  await act(async () => {});
  await act(async () => result.current.change({ buck: { ...boone, id: 5, name: 'Finch' } }));
  await act(async () => result.current.save());
  return host;
}

test('without a network the breeding of a task waits in the queue, and any other is refused', async () => {
  const lost = await saveOffline({ doe: acorn });
  expect(alert).toHaveBeenLastCalledWith('Failed', 'Breeding tasks failed.');
  expect(lost.closeModal).not.toHaveBeenCalled();
  expect(await getQueueHistory()).toBeNull();

  const kept = await saveOffline({ plan, task });
  expect(alert).toHaveBeenLastCalledWith('Success', 'Breeding tasks updated successfully.');
  expect(kept.afterSave).toHaveBeenCalledWith(expect.objectContaining({ id: 9, name: 'Finch & Acorn' }));
  expect(await getQueueHistory()).toMatchObject([
    {
      id: 40,
      type: 'Schedule Breed',
      params: { id: 9, edit: { to: { doe: 2, buck: 5, date: { iso: '2026-03-10' }, breed_chain_id: 7 } } },
    },
  ]);
});
