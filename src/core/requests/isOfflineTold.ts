import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from './NetworkStatus';

let isTold = false;

/**
 * Whether the user knows that the device is offline. A red strip says so all the time: whoever only looks at records
 * hears of it once, not with every tab.
 */
export async function isOfflineTold(): Promise<boolean> {
  if ((await NetworkStatus.isConnected()) !== false) return false;
  if (isTold) return true;
  isTold = true;
  const answers = AppEventBus.subscribe(EventSubscription.ServerAnswered, () => {
    isTold = false;
    answers.remove();
  });
  return false;
}
