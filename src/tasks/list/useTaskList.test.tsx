import { act, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { accepted } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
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
