import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from '#/core/requests/NetworkStatus';

/**
 * A change without an answer may have been done, and a refused one may have met what another device did before. Only
 * the kits load again: `invalidateAfterFailure` would take the group from the form that is still open.
 */
export async function lookAgain() {
  if ((await NetworkStatus.isConnected()) !== false) AppEventBus.publish(EventSubscription.RefreshKits);
}
