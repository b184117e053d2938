import { getNotification, setNotification } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { TaskNotification } from '#/api/tasks/Task';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { withQueuedWork } from '#/offline/withQueuedWork';

type NotificationsAnswer = { events?: { notifications?: TaskNotification[] } };

/** What the user is notified of: the tasks that are still open. */
export const notificationSource: RecordSource<undefined, TaskNotification[], NotificationsAnswer> = {
  async read() {
    const rows = await getNotification();
    return rows && withQueuedWork(rows);
  },
  async ask() {
    const answer = await ScheduleService.getNotifications();
    const rows = answer.data?.events?.notifications;
    return rows ? { ...answer, data: { events: { notifications: await withQueuedWork(rows) } } } : answer;
  },
  recordOf: ({ events }) => events?.notifications?.filter(({ closed }) => Number(closed) === 0),
  write: setNotification,
};
