import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { AppEventBus, EventSubscription } from './events';

/** Tasks have come, gone or changed: every view of them asks again, if there is anybody to ask. */
export function reloadSchedule() {
  void NetworkStatus.isConnected().then((isConnected) => {
    if (isConnected !== false) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
  });
}
