import { AppEventBus, EventSubscription } from './events';
import { countServerChange } from './requests/serverChanges';

/** Marks all loaded data as outdated: what is in sight loads again now, the rest when the user opens it. */
export function invalidateAll(): void {
  countServerChange();
  AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true });
}
