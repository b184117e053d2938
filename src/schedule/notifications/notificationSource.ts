import { getNotification, setNotification } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { TaskNotification } from '#/api/tasks/Task';
import type { RecordSource } from '#/core/hooks/RecordLoader';

type NotificationsAnswer = { events?: { notifications?: TaskNotification[] } };

/** What the user is notified of: the tasks that are still open. */
export const notificationSource: RecordSource<undefined, TaskNotification[], NotificationsAnswer> = {
  read: getNotification,
  ask: () => ScheduleService.getNotifications(),
  recordOf: ({ events }) => events?.notifications?.filter(({ closed }) => Number(closed) === 0),
  write: setNotification,
};
