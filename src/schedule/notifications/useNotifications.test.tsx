import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { TaskNotification } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { accepted } from '#/core/requests/Answer';
import { store } from '#/state/store';
import { useNotifications } from './useNotifications';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const row = (id: number, members: Partial<TaskNotification>) =>
  ({ id, notification_id: id + 100, closed: 0, name: `Task ${id}`, ...members }) as TaskNotification;
async function open(notifications: TaskNotification[]) {
  jest.spyOn(ScheduleService, 'getNotifications').mockResolvedValue(accepted({ events: { notifications } }));
  const { result } = renderHook(() => useNotifications(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  return { list: () => result.current, ids: () => result.current.rows.map(({ id }) => id) };
}

afterEach(() => jest.restoreAllMocks());

test('opening the list tells the server what was seen, and the bell that nothing is left', async () => {
  const seen = jest.spyOn(ScheduleService, 'markNotificationAsSeen').mockResolvedValue(accepted({}));
  const count = jest.fn();
  const bell = AppEventBus.subscribe(EventSubscription.NotificationCount, count);
  const { ids } = await open([
    row(1, {}),
    row(2, { seen: 1 }),
    row(3, { closed: 1 }),
    row(4, { seen: false }),
  ]);
  bell.remove();
  expect(ids()).toEqual([1, 2, 4]);
  expect(seen).toHaveBeenCalledWith({ ids: [101, 104] });
  expect(count).toHaveBeenCalledWith(0);
});

test('a task leaves the list when the server has closed it, and stays when it refuses', async () => {
  jest.spyOn(ScheduleService, 'markNotificationAsSeen').mockResolvedValue(accepted({}));
  const { list, ids } = await open([row(1, {}), row(2, {})]);
  const close = jest.spyOn(TaskService, 'closeTask');
  close.mockResolvedValueOnce({ status: 403, ok: false, data: {} });
  await act(async () => list().complete(row(1, {})));
  expect(ids()).toEqual([1, 2]);
  close.mockResolvedValueOnce(accepted({ success: true }));
  await act(async () => list().complete(row(1, {})));
  expect(ids()).toEqual([2]);
});
