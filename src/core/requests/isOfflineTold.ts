import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from './NetworkStatus';

let isTold = false;

/**
 * Whether the user knows that the device is offline. A red strip says so all the time: whoever only looks at records
 * hears of it once, not with every tab.
 */
export async function isOfflineTold(): Promise<boolean> {
  if (isTold) return true;
  if ((await NetworkStatus.isConnected()) === false) countOfflineAsTold();
  return false;
}

/** Until the server answers again, whoever only looks at records doesn't hear of a lost connection. */
export function countOfflineAsTold(): void {
  if (isTold) return;
  isTold = true;
  const answers = AppEventBus.subscribe(EventSubscription.ServerAnswered, () => {
    isTold = false;
    answers.remove();
  });
}
