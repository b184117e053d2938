import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Task } from '#/api/tasks/Task';
import { useTaskErrands } from './useTaskErrands';

const bella = { id: 5, name: 'Bella' } as Breeder;
const weighing = { id: 1, type: 'breeder', subtype: 'weigh', breeders: [bella], closed: 0 } as Task;

function open() {
  const closeEvent = jest.fn(async () => {});
  const { result } = renderHook(() => useTaskErrands({ closeEvent, reload: jest.fn() }));
  const run = (step: (errands: typeof result.current) => void) => act(async () => step(result.current));
  return { errands: () => result.current, run, closeEvent };
}

test('a weighing is done when its weight is saved, not when the sheet is left', async () => {
  const { errands, run, closeEvent } = open();
  await run(({ complete }) => complete(weighing));
  expect(errands().weights.breeder).toBe(bella);
  await run(({ weights }) => weights.closeModal());
  expect(closeEvent).not.toHaveBeenCalled();
  await run(({ complete }) => complete(weighing));
  await run(({ weights }) => weights.afterSave());
  expect(closeEvent).toHaveBeenCalledWith(weighing);
});

test.each<[string, Task]>([
  ['a closed weighing', { ...weighing, closed: 1 }],
  ['a task without a breeder', { ...weighing, breeders: [] }],
  ['a task of another kind', { ...weighing, subtype: 'nest' }],
])('%s changes its state at once', async (_case, task) => {
  const { errands, run, closeEvent } = open();
  await run(({ complete }) => complete(task));
  expect(errands().weights.breeder).toBeNull();
  expect(closeEvent).toHaveBeenCalledWith(task);
});

test('weighing for a task that is done already leaves it done', async () => {
  const { run, closeEvent } = open();
  await run(({ perform }) => perform({ ...weighing, closed: 1 }));
  await run(({ weights }) => weights.afterSave());
  expect(closeEvent).not.toHaveBeenCalled();
});
