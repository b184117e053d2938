import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { AppEventBus, EventSubscription } from './events';

/** Call it when tasks were added, changed or removed: every view of them loads again, unless the device is offline. */
export function reloadSchedule() {
  void NetworkStatus.isConnected().then((isConnected) => {
    if (isConnected !== false) AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
  });
}
