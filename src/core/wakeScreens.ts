import { AppEventBus, EventSubscription } from './events';
import { countServerChange } from './requests/serverChanges';

/** What was loaded may be outdated: what is in sight asks again, the rest when the user comes to it. */
export function wakeScreens(): void {
  countServerChange();
  AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true });
}
