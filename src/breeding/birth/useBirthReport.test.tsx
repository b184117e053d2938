import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { store } from '#/state/store';
import { useBirthReport } from './useBirthReport';

const plan = (id: number) => ({ id, name: 'Boone & Acorn', date: '03/10/2026' }) as BreedPlan;
type NextId = Awaited<ReturnType<typeof ScheduleService.getNextLitterId>>;
const answers: Record<string, (next: string) => Promise<void>> = {};

async function open() {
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
  const { result } = renderHook(() => useBirthReport({ onSaved }), { wrapper });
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

test('a litter may have no live kits, but their number must be known', async () => {
  const send = jest
    .spyOn(ScheduleService, 'saveBreedPlan')
    .mockResolvedValue({ status: 200, ok: true, data: null });
  const { form, run, onSaved } = await open();
  await run(({ choosePlan }) => choosePlan(plan(1)));
  await run(({ change }) => change({ given_id: '12', dead_kits_amount: '6', born: '03/11/2026' }));
  await run(({ save }) => save());
  expect(form().showsErrors).toBe(true);
  expect(send).not.toHaveBeenCalled();

  await run(({ change }) => change({ kits_amount: '0' }));
  await run(({ save }) => save());
  expect(send).toHaveBeenCalledWith({
    breedplan: 1,
    born: '03/11/2026',
    given_id: '12',
    kits_amount: '0',
    dead_kits_amount: '6',
    notes: '',
    breed_chain_id: null,
  });
  expect(onSaved).toHaveBeenCalledWith(false);
});
