import { useState } from 'react';

import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { TaskNotification } from '#/api/tasks/Task';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { reloadSchedule } from '#/core/reloadSchedule';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { notificationSource } from './notificationSource';

export const isRead = ({ read }: TaskNotification) => Number(read) === 1;

/** Whoever opens the list has seen what is in it. */
const seenSource: typeof notificationSource = {
  ...notificationSource,
  async ask(question) {
    const answer = await notificationSource.ask(question);
    const rows = !isRefused(answer) && answer.data && notificationSource.recordOf(answer.data);
    if (rows) void markAsSeen(rows);
    return answer;
  },
};

async function markAsSeen(rows: TaskNotification[]) {
  const ids = rows.filter(({ seen }) => Number(seen) !== 1).map(({ notification_id }) => notification_id);
  const answer = await ScheduleService.markNotificationAsSeen({ ids }).catch(() => null);
  if (!isRefused(answer)) AppEventBus.publish(EventSubscription.NotificationCount, 0);
}

/** The open tasks that the user is notified of. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const { record, change, reload, isLoading, hasFailed } = useCachedRecord(seenSource);
  const [busy, setBusy] = useState<readonly TaskNotification['id'][]>([]);

  async function whileBusy({ id }: TaskNotification, run: () => Promise<void>) {
    setBusy((ids) => [...ids, id]);
    await run();
    setBusy((ids) => ids.filter((one) => one !== id));
  }

  return {
    rows: record ?? [],
    isLoading,
    hasFailed,
    reload,
    isBusy: ({ id }: TaskNotification) => busy.includes(id),

    turnRead: (row: TaskNotification) =>
      whileBusy(row, async () => {
        const read = !isRead(row);
        const answer = await ScheduleService.markNotificationAsRead(row.notification_id, { read }).catch(
          () => null,
        );
        if (isRefused(answer)) return alertRefusal(answer);
        change((rows) => rows.map((one) => (one.id === row.id ? { ...one, read } : one)));
      }),

    complete: (row: TaskNotification) =>
      whileBusy(row, async () => {
        if (!(await dispatch(ActionCreators.done_task(row, 0)))) return;
        change((rows) => rows.filter(({ id }) => id !== row.id));
        reloadSchedule();
      }),
  };
}
