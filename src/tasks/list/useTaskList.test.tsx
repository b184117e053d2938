import { act, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { accepted } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { countServerChange } from '#/core/requests/serverChanges';
import { ActionCreators } from '#/state/ActionCreators';
import { store } from '#/state/store';
import { useTaskList } from './useTaskList';

test('the end of a long list asks for one page at a time', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  const tasks = Array.from({ length: 30 }, (_, id) => ({ id, date: '', closed: 0, archived: 0 }) as Task);
  const get = jest
    .spyOn(TaskService, 'getTasks')
    .mockResolvedValueOnce(accepted({ data: tasks, current_page: 1, last_page: 60 }))
    .mockReturnValue(new Promise(() => {}));
  // A list whose end is in view asks at each drawing.
  renderHook(
    () => {
      const { list } = useTaskList('');
      useEffect(() => list.more?.());
    },
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  await act(async () => {});
  expect(get.mock.calls.map(([query]) => query.page)).toEqual([1, 2]);
});

test('a list that was read on asks for all its pages when a task is done, and on the way back after a change', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  const page = (first: number) =>
    Array.from(
      { length: 30 },
      (_, index) => ({ id: first + index, date: '', closed: 0, archived: 0 }) as Task,
    );
  const get = jest
    .spyOn(TaskService, 'getTasks')
    .mockImplementation(async (query) =>
      accepted({ data: page(30 * Number(query?.page)), current_page: Number(query?.page), last_page: 3 }),
    );
  jest.spyOn(TaskService, 'closeTask').mockResolvedValue(accepted({ success: true }));
  const { result } = renderHook(() => useTaskList(''), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  await act(async () => result.current.list.more?.());
  const asked = async (step: () => unknown) => {
    get.mockClear();
    await act(async () => void step());
    return get.mock.calls.map(([query]) => query.page);
  };
  // The next one of a weekly chore may belong to the first page.
  expect(await asked(() => result.current.closeEvent(result.current.list.rows[40]!))).toEqual([1, 2]);
  expect(await asked(() => result.current.list.reloadIfStale?.())).toEqual([]);
  countServerChange();
  expect(await asked(() => result.current.list.reloadIfStale?.())).toEqual([1, 2]);
});

test('a task that moves to another page while the pages are asked for stays in the list', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  let tasks = Array.from({ length: 70 }, (_, id) => ({ id, date: '', closed: 0, archived: 0 }) as Task);
  let onAnswer = () => {};
  jest.spyOn(TaskService, 'getTasks').mockImplementation(async ({ page }) => {
    const data = tasks.slice(30 * (Number(page) - 1), 30 * Number(page));
    const { length: total } = tasks;
    onAnswer();
    return accepted({ data, current_page: Number(page), last_page: Math.ceil(total / 30), total });
  });
  store.dispatch(ActionCreators.reset_tasks());
  const { result } = renderHook(() => useTaskList(''), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  await act(async () => result.current.list.more?.());
  expect(result.current.list.rows).toHaveLength(60);

  // Another phone deletes the first task, just after its page has been answered.
  onAnswer = () => {
    onAnswer = () => {};
    tasks = tasks.slice(1);
  };
  await act(async () => result.current.reload());
  expect(result.current.list.rows.map(({ id }) => id)).toEqual(tasks.slice(0, 60).map(({ id }) => id));
});
