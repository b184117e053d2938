import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { BirthReport } from '#/api/breeding/BirthReport';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Litter } from '#/api/litters/Litter';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { accepted } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { getQueueHistory } from '#/offline/queueHistory';
import { ActionTypes } from '#/state/ActionTypes';
import { store } from '#/state/store';
import { useBirthReport } from './useBirthReport';

const plan = (id: number) => ({ id, name: 'Boone & Acorn', date: '03/10/2026' }) as BreedPlan;
const kindle = (id: number, breed_id: number) =>
  ({ id, breed_id, name: 'Kindle', subtype: 'birth', date: '03/10/2026', closed: 0, archived: 0 }) as Task;
type NextId = Awaited<ReturnType<typeof ScheduleService.getNextLitterId>>;
const answers: Record<string, (next: string) => Promise<void>> = {};

async function open(task?: Task) {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  jest.spyOn(ScheduleService, 'getLitterChain').mockResolvedValue({ status: 200, ok: true, data: [] });
  jest.spyOn(ScheduleService, 'getNextLitterId').mockImplementation(
    (planId) =>
      new Promise<NextId>((resolve) => {
        answers[String(planId)] = (nextLitterId) =>
          act(async () => resolve({ status: 200, ok: true, data: { nextLitterId } }));
      }),
  );
  const onSaved = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useBirthReport({ task, onSaved }), { wrapper });
  await act(async () => {});
  const run = (step: (form: typeof result.current) => void) => act(async () => step(result.current));
  return { form: () => result.current, run, onSaved };
}

test('the litter ID is that of the newest plan, unless the user has typed one since', async () => {
  const { form, run } = await open();
  await run(({ choosePlan }) => choosePlan(plan(1)));
  await run(({ choosePlan }) => choosePlan(plan(2)));
  await answers[1]?.('11');
  await answers[2]?.('22');
  expect(form().entry.given_id).toBe('22');

  await run(({ choosePlan }) => choosePlan(plan(3)));
  await run(({ change }) => change({ given_id: 'Spring-1' }));
  await answers[3]?.('33');
  expect(form().entry.given_id).toBe('Spring-1');

  await run(({ choosePlan }) => choosePlan(plan(4)));
  await answers[4]?.('44');
  expect(form().entry.given_id).toBe('44');
});

test('a save waits for the litter ID that is on its way', async () => {
  const send = jest.spyOn(ScheduleService, 'saveBreedPlan').mockResolvedValue(accepted({ id: 30 } as Litter));
  const { form, run } = await open();
  await run(({ choosePlan }) => choosePlan(plan(1)));
  await run(({ change }) => change({ kits_amount: '5', dead_kits_amount: '0' }));
  await run(({ save }) => save());
  expect([form().isSaving, form().showsErrors, send.mock.calls.length]).toEqual([true, false, 0]);
  await answers[1]?.('11');
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ given_id: '11' }));
  send.mockClear();
});

test('a litter may have no live kits, but their number must be known', async () => {
  const send = jest.spyOn(ScheduleService, 'saveBreedPlan').mockResolvedValue(accepted({ id: 30 } as Litter));
  const { form, run, onSaved } = await open();
  await run(({ choosePlan }) => choosePlan(plan(1)));
  await run(({ change }) => change({ given_id: '12', dead_kits_amount: '6', born: { iso: '2026-03-11' } }));
  await run(({ save }) => save());
  expect(form().showsErrors).toBe(true);
  expect(send).not.toHaveBeenCalled();

  await run(({ change }) => change({ kits_amount: '0' }));
  await run(({ save }) => save());
  expect(send).toHaveBeenCalledWith({
    breedplan: 1,
    born: { iso: '2026-03-11' },
    given_id: '12',
    kits_amount: '0',
    dead_kits_amount: '6',
    notes: '',
    breed_chain_id: null,
  });
  expect(onSaved).toHaveBeenCalledWith(false, null);
});

test('the birth of another pair than that of the task belongs to the task of that pair', async () => {
  const [juniper, tansy] = [kindle(40, 1), kindle(41, 2)];
  store.dispatch({ type: ActionTypes.FETCH_DB_TASKS, payload: [juniper, tansy] });
  const { run, onSaved } = await open(juniper);
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  await run(({ change }) => change({ given_id: '12', kits_amount: '6', dead_kits_amount: '0' }));
  for (const [pair, task] of [
    [2, tansy],
    [1, juniper],
    // Nobody knows a task for this one, and its report must not take the place of another.
    [3, null],
  ] as const) {
    await run(({ choosePlan }) => choosePlan(plan(pair)));
    await run(({ save }) => save());
    expect(onSaved).toHaveBeenLastCalledWith(true, task && expect.objectContaining({ id: task.id }));
  }
  const waiting = (await getQueueHistory()) ?? [];
  expect(waiting.map(({ id, params }) => [id, (params as BirthReport).breedplan])).toEqual([
    [41, 2],
    [40, 1],
    [null, 3],
  ]);
});
