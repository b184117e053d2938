import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { AppAlert } from '#/core/alerts';
import { accepted } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { type TaskWorkHost, useTaskWork } from './useTaskWork';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const bella = { id: 5, name: 'Bella', sex: 'doe' } as Breeder;
const weighing = { id: 1, type: 'breeder', subtype: 'weigh', breeders: [bella], closed: 0 } as Task;
const breeding: Task = { ...weighing, id: 2, subtype: 'breed', breed_id: 77 };

function open(place: TaskWorkHost['place'], given: Partial<TaskWorkHost> = {}) {
  const host = { place, reload: jest.fn(), afterWork: jest.fn(), ...given };
  const { result } = renderHook(() => useTaskWork(host));
  const run = (step: (work: typeof result.current) => void) => act(async () => step(result.current));
  const report = (step: 'afterSave' | 'birthSave' | 'closeModal') =>
    run(({ open: shown, stepsOf }) => shown && stepsOf(shown)[step]());
  return { ...host, opened: () => result.current.open, run, report };
}

const plan = (id: number) => ({ id, is_future_breeding: 1 as const, date: '', name: '' });

afterEach(() => jest.restoreAllMocks());

test('work is reported to the view when it is saved, unless the task was done before', async () => {
  const list = open('list');
  await list.run(({ perform }) => perform(weighing));
  expect(list.opened()).toMatchObject({ dialog: 'breeder weights', breeder: bella });
  await list.report('closeModal');
  expect(list.afterWork).not.toHaveBeenCalled();

  await list.run(({ perform }) => perform(weighing));
  await list.report('afterSave');
  expect(list.afterWork).toHaveBeenCalledWith(weighing, 'breeder weights');

  await list.run(({ perform }) => perform({ ...weighing, closed: 1 }));
  await list.report('afterSave');
  expect(list.afterWork).toHaveBeenCalledTimes(1);
  expect(list.reload).toHaveBeenCalledTimes(1);
});

test.each<[string, Partial<Task>, string, boolean]>([
  ['with a subject is done with its form', {}, '03/10/2026', true],
  ['that was moved to another day is still to be done', {}, '03/12/2026', false],
  ['without a subject is only changed', { breeders: [] }, '03/10/2026', false],
])('a task %s', async (_case, members, date, isDone) => {
  const list = open('list');
  await list.run(({ perform }) => perform({ ...weighing, subtype: 'nest', date: '03/10/2026', ...members }));
  expect(list.opened()).toMatchObject({ dialog: 'form' });
  await list.run(({ open: form, stepsOf }) => form && stepsOf(form).afterEdit({ date }));
  expect(list.afterWork).toHaveBeenCalledTimes(isDone ? 1 : 0);
  expect(list.reload).toHaveBeenCalledTimes(isDone ? 0 : 1);
});

test('a birth completes the task of the pair that was chosen, or none', async () => {
  const afterWork = jest.fn();
  const list = open('list', { afterWork });
  const kindle = { ...weighing, subtype: 'birth', breed_id: 77 };
  const ofOtherPair = { ...kindle, id: 9, breed_id: 78 };
  for (const done of [ofOtherPair, null]) {
    await list.run(({ perform }) => perform(kindle));
    await list.run(({ open: form, stepsOf }) => form && stepsOf(form).afterBirth(done));
  }
  expect(afterWork.mock.calls).toEqual([[ofOtherPair, 'birth']]);
});

test('a check that finds a birth makes way for the birth report, which stays when the check closes', async () => {
  const calendar = open('calendar');
  await calendar.run(({ perform }) => perform({ ...weighing, subtype: 'check', breed_id: 77 }));
  await calendar.run(({ open: shown, stepsOf }) => {
    if (!shown) return;
    const check = stepsOf(shown);
    check.birthSave();
    check.closeModal();
  });
  expect(calendar.opened()).toMatchObject({ dialog: 'birth', task: { breed_id: 77 } });
});

test('of two breedings asked for, the later one opens, whichever plan comes first', async () => {
  const answers: Record<string, (data: ReturnType<typeof accepted<ReturnType<typeof plan>>>) => void> = {};
  jest
    .spyOn(TaskService, 'getPlansEvents')
    .mockImplementation((id) => new Promise((resolve) => (answers[id] = resolve)));
  const calendar = open('calendar');
  await calendar.run(({ perform }) => perform(breeding));
  await calendar.run(({ perform }) => perform({ ...breeding, id: 3, breed_id: 78 }));
  await calendar.run(() => answers['78']?.(accepted(plan(78))));
  await calendar.run(() => answers['77']?.(accepted(plan(77))));
  expect(calendar.opened()).toMatchObject({ dialog: 'breeding', plan: { id: 78 } });
});

test('a plan that the server refuses opens nothing', async () => {
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  jest.spyOn(TaskService, 'getPlansEvents').mockResolvedValue({ status: 403, ok: false, data: null });
  const timeline = open('timeline');
  await timeline.run(({ perform }) => perform(breeding));
  expect(timeline.opened()).toBeNull();
});

test.each(['list', 'timeline', 'calendar', 'week'] as const)(
  'in the %s a task with the sign of a breeding, but without a plan, is done with its form if it has a subject',
  async (place) => {
    const told = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
    const hay: Task = { ...breeding, type: 'general', breeders: [], breed_id: null };
    jest.spyOn(TaskService, 'getById').mockResolvedValue(accepted(hay));
    const view = open(place);
    await view.run(({ perform }) => perform(hay));
    expect(view.opened()).toMatchObject({ dialog: 'form', task: hay });
    expect(told).not.toHaveBeenCalled();
    await view.run(({ open: form, stepsOf }) => form && stepsOf(form).afterEdit(hay));
    expect(view.afterWork).not.toHaveBeenCalled();

    const again: Task = { ...hay, type: 'litter', litters: [{ id: 8 } as Litter] };
    await view.run(({ perform }) => perform(again));
    expect(told).not.toHaveBeenCalled();

    const ears: Task = { ...hay, type: 'breeder', breeders: [bella] };
    jest.spyOn(TaskService, 'getById').mockResolvedValue(accepted(ears));
    await view.run(({ perform }) => perform(ears));
    expect(view.opened()).toMatchObject({ dialog: 'form' });
    expect(told).toHaveBeenCalledTimes(1);
    await view.run(({ open: form, stepsOf }) => form && stepsOf(form).afterEdit(ears));
    expect(view.afterWork).toHaveBeenCalledWith(ears, 'form');
  },
);

test('a task that needs the server says each time that there is no network', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  jest.mocked(platformFetch).mockRejectedValue(new TypeError('Network request failed'));
  const week = open('week');
  for (let press = 0; press < 2; press++) await week.run(({ perform }) => perform(breeding));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
});
