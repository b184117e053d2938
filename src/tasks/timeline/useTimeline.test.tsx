import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { addToQueue } from '#/offline/addToQueue';
import { store } from '#/state/store';
import { timelineSource } from './timelineSource';
import { useTimeline } from './useTimeline';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/secureStore', () => ({ getSecret: async () => 'session=1' }));

const nest = { id: 1, name: 'Nest box', closed: 0 } as Task;
const kindle = { id: 2, name: 'Kindle', closed: 1 } as Task;
const refusal = { status: 403, ok: false, data: {} as Task };

test('a task leaves the view when its state has turned over, and stays when the server refuses', async () => {
  const page = { data: [nest, kindle], current_page: 1, last_page: 1 };
  jest.spyOn(TaskService, 'getTasksTimeline').mockResolvedValue({ status: 200, ok: true, data: page });
  const now = { ...kindle, notes: 'Eight kits' };
  jest.spyOn(TaskService, 'getById').mockResolvedValue({ status: 200, ok: true, data: now });
  const update = jest.spyOn(TaskService, 'updateTask').mockResolvedValue(refusal);
  const close = jest
    .spyOn(TaskService, 'closeTask')
    .mockResolvedValue({ status: 200, ok: true, data: { success: true } });
  const { result } = renderHook(() => useTimeline({ of: 'breeder', id: 5 }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  const ids = () => result.current.list.rows.map(({ id }) => id);

  await act(async () => result.current.turnDone(nest));
  expect(close).not.toHaveBeenCalled();
  expect(ids()).toEqual([1, 2]);

  update.mockResolvedValue({ status: 200, ok: true, data: nest });
  await act(async () => result.current.turnDone(kindle));
  expect(update).toHaveBeenLastCalledWith(expect.objectContaining({ ...now, closed: 0 }));
  expect(close).toHaveBeenCalledWith(2, 1);
  expect(ids()).toEqual([1]);

  // On a bad line the queue has it.
  update.mockRejectedValue(new Error('Network request failed'));
  close.mockRejectedValue(new Error('Network request failed'));
  await act(async () => result.current.turnDone(nest));
  expect(ids()).toEqual([]);
});

test('a breeder and a litter with the same id have their own copies', async () => {
  const copyOf = (of: 'breeder' | 'litter') => timelineSource.copyOf?.({ of, id: 5, view: 'Active' });
  await copyOf('breeder')?.write([nest], null);
  await copyOf('litter')?.write([kindle], null);
  expect(await copyOf('breeder')?.read()).toEqual([nest]);
  // Without a network the copy is all there is, and offers nothing twice.
  await storeSettings({ user: { id: 7 } as User });
  await addToQueue('', 'Task Done', nest, { id: nest.id, isClosed: 0 });
  expect(await copyOf('breeder')?.read()).toEqual([]);
});
