import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { useNewLitter } from './useNewLitter';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const ivy = { id: 5, name: 'Ivy', breed: 'Rex', sex: 'doe' } as Breeder;
const boone = { id: 6, name: 'Boone', sex: 'buck' } as Breeder;
const plan = { id: 9, date: '03/01/2026', name: 'Boone & Ivy' } as BreedPlan;
const chain = { breed_chain: { id: 3, name: 'Default' }, events: [] };
const headers = { 'content-type': 'application/json' };

/** Lets the questions for the next number wait for `answerNumber`. */
let numbers: { isOfPlan: boolean; send: (answer: object) => void }[];
let created: Record<string, unknown>[];
let creation: object;

beforeEach(() => {
  jest.useFakeTimers({
    now: new Date(2026, 2, 31),
    doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'],
  });
  numbers = [];
  created = [];
  creation = { id: 1 };
  jest.mocked(showAlert).mockClear();
  jest.mocked(platformFetch).mockImplementation(async (address, init) => {
    let body: object = [chain];
    if (address.includes('nextLitterId')) {
      body = await new Promise((send) => numbers.push({ isOfPlan: address.includes('plan_id'), send }));
    } else if (init?.method === 'POST') {
      created.push(JSON.parse(String(init.body)) as Record<string, unknown>);
      body = creation;
    }
    return new Response(JSON.stringify(body), { headers });
  });
});

afterEach(() => jest.useRealTimers());

async function open() {
  const onSaved = jest.fn();
  const { result } = renderHook(() => useNewLitter(onSaved));
  await act(async () => {});
  const form = () => result.current;
  const answerNumber = (index: number, answer: object) => act(async () => numbers[index]!.send(answer));
  return { form, onSaved, answerNumber };
}

test('a litter can be recorded by its kits alone; a refused one can be corrected', async () => {
  const { form, onSaved, answerNumber } = await open();
  await answerNumber(0, { nextLitterId: 26 });
  await act(async () => form().save());
  expect(form().errors).toMatchObject({ doe: 'Doe is required.', given_id: undefined });
  expect(created).toEqual([]);

  creation = { errors: { given_id: ['Taken.'] } };
  await act(async () => form().change({ kits_amount: '6' }));
  await act(async () => form().save());
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Failed', message: 'Taken.' }));
  expect(onSaved).not.toHaveBeenCalled();

  creation = { id: 1 };
  await act(async () => form().save());
  expect(onSaved).toHaveBeenCalledTimes(1);
  expect(created[1]).toMatchObject({
    father_id: 0,
    mother_id: 0,
    given_id: '26',
    kits_amount: '6',
    dead_kits_amount: '',
    // A month before the 31st of March lies beyond the end of February.
    bred: '02/28/2026',
    born: '03/31/2026',
  });
  expect(created[1]).not.toHaveProperty('breed_chain_id');
});

test('the litter of a plan has its doe, number, breeding day and tasks', async () => {
  const { form, answerNumber } = await open();
  act(() => form().setPlanned(true));
  // The answer to what the form asked before says nothing about the plan.
  await answerNumber(0, { nextLitterId: 26 });
  await act(async () => form().choosePlan(plan));
  expect(form().litter).toMatchObject({ isPlanned: true, given_id: '' });
  await answerNumber(1, { nextLitterId: 27, doe: ivy });
  act(() => form().change({ kits_amount: '6', dead_kits_amount: '0' }));
  await act(async () => form().save());
  expect(created[0]).toMatchObject({
    mother_id: 5,
    breed: 'Rex',
    given_id: '27',
    bred: '03/01/2026',
    breedplan: 9,
    breed_chain_id: 3,
  });
});

test('who goes on by hand after choosing a plan records the parents that are shown, and keeps a number of their own', async () => {
  const { form, answerNumber } = await open();
  act(() => form().setPlanned(true));
  await act(async () => form().choosePlan(plan));
  await answerNumber(1, { nextLitterId: 27, doe: ivy });
  act(() => form().change({ given_id: 'SPRING-1' }));
  await act(async () => form().setPlanned(false));
  await answerNumber(2, { nextLitterId: 28 });
  act(() => form().change({ buck: boone, kits_amount: '4', wantsTasks: true }));
  await act(async () => form().save());
  expect(created[0]).toMatchObject({ father_id: 6, mother_id: 0, given_id: 'SPRING-1', breed_chain_id: 3 });
  expect(created[0]).not.toHaveProperty('breedplan');
});
