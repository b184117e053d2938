import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { TaskNotification } from '#/api/tasks/Task';
import { accepted } from '#/core/requests/Answer';
import { storedValues } from '#/core/storage/storedValues';
import { unsentJobs } from '#/offline/unsentJobs';
import { unseenSource } from './unseenSource';

jest.mock('#/offline/unsentJobs', () => ({ unsentJobs: jest.fn(async () => []) }));

const row = (id: number, members: Partial<TaskNotification>) =>
  ({ id, closed: 0, seen: false, ...members }) as TaskNotification;

test('only what is open and unseen counts, and the count holds as long as the list does', async () => {
  const notifications = [row(1, {}), row(2, { seen: 1 }), row(3, { closed: 1 }), row(4, {})];
  const request = jest.spyOn(ScheduleService, 'getNotifications');
  request.mockResolvedValueOnce({ ...accepted({ events: { notifications } }), mark: 'today' });
  expect((await unseenSource.ask(undefined)).data).toBe(2);

  request.mockResolvedValueOnce({ status: 204, ok: true, data: null });
  expect((await unseenSource.ask(undefined)).data).toBe(2);
});

test('with offline work waiting, the list is read whole, and what was done does not count', async () => {
  const known = jest.spyOn(storedValues, 'markOf');
  jest.mocked(unsentJobs).mockResolvedValue([{ id: 1, type: 'Task Done' }] as never);
  jest
    .spyOn(ScheduleService, 'getNotifications')
    .mockResolvedValue(accepted({ events: { notifications: [row(1, {}), row(2, {})] } }));
  expect((await unseenSource.ask(undefined)).data).toBe(1);
  expect(known).not.toHaveBeenCalled();
});
