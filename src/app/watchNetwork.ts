import { AppEventBus, EventSubscription } from '#/core/events';
import { countServerChange } from '#/core/requests/serverChanges';
import { executeQueue } from '#/offline/queue';
import { type Reachability, watchReachability } from '#/platform/network';

/**
 * Reports the network, and wakes the app when it is back: first the work that was done without it is sent, then
 * whatever is in sight asks again. The other way round a task that is done would be open once more.
 */
export function watchNetwork(report: (reachable: Reachability) => void): () => void {
  let wasLost = false;
  return watchReachability((reachable) => {
    report(reachable);
    if (reachable === false) wasLost = true;
    if (!reachable) return;
    const sending = executeQueue();
    if (!wasLost) return;
    wasLost = false;
    countServerChange();
    void sending.finally(() => AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true }));
  });
}
