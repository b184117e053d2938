import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from './NetworkStatus';

let isTold = false;

/**
 * Whether the user has been told that the device is offline. The first call offline resolves with false, so that its
 * caller shows an alert. Later views show none: a red strip says it all the time.
 */
export async function wasOfflineAlertShown(): Promise<boolean> {
  if (isTold) return true;
  if ((await NetworkStatus.isConnected()) === false) muteOfflineAlerts();
  return false;
}

/** Views show no alert about a lost connection until the server answers again. */
export function muteOfflineAlerts(): void {
  if (isTold) return;
  isTold = true;
  const answers = AppEventBus.subscribe(EventSubscription.ServerAnswered, () => {
    isTold = false;
    answers.remove();
  });
}
