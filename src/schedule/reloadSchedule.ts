import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from '#/core/requests/NetworkStatus';

/** Tasks have come, gone or changed: every view of them asks again, if there is anybody to ask. */
export async function reloadSchedule() {
  if ((await NetworkStatus.isConnected()) === false) return;
  AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
}
