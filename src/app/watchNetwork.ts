import { AppEventBus, EventSubscription } from '#/core/events';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { withRequestOptions } from '#/core/requests/send';
import { countServerChange } from '#/core/requests/serverChanges';
import { askSettings } from '#/core/settings/askSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { executeQueue } from '#/offline/queue';
import { retryQueue } from '#/offline/retryQueue';
import { askServer } from '#/platform/askServer';
import { type Reachability, watchReachability } from '#/platform/network';

/**
 * Screens don't wait longer for a request that hangs, nor does a start to know whether there is internet. The end of the
 * queue's run reloads the lists once more.
 */
const patience = 3000;

/** A server that was down doesn't tell when it is back, and who only watches the screen asks it for nothing. */
const lookOut = 30_000;

async function isServerUp() {
  const status = await askServer();
  return status > 0 && status < 500;
}

/** Not by `refreshFormats`: a save would wait for its answer, and a network that is just back may lose the request. */
async function learnSettings() {
  if (await TokenStorage.getAccessToken()) await withRequestOptions({ isBackground: true }, askSettings);
}

/**
 * Reports the network. When it is back, the offline queue is sent first, and only then do the screens reload: the
 * other way round, finished tasks would show as open again.
 */
export function watchNetwork(report: (reachable: Reachability) => void): () => void {
  let wasLost = false;
  /** Since when nobody knows whether there is internet. What was asked for meanwhile may never be answered. */
  let unsureSince = Date.now();
  const looking = setInterval(() => void retryQueue(isServerUp), lookOut);
  const stop = watchReachability((reachable) => {
    report(reachable);
    if (reachable === false || Date.now() - unsureSince > patience) wasLost = true;
    unsureSince = reachable === null ? Math.min(unsureSince, Date.now()) : Infinity;
    if (!reachable) return;
    if (wasLost) ownFarmCheck.invalidate();
    const sending = executeQueue();
    if (!wasLost) return;
    wasLost = false;
    countServerChange();
    // Another device may have changed how the account writes its days, and the lists are about to bring some.
    learnSettings().catch((error: unknown) => console.log('The settings are not certain', error));
    const enough = new Promise((resolve) => setTimeout(resolve, patience));
    void Promise.race([sending, enough]).finally(() =>
      AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true }),
    );
  });
  return () => {
    clearInterval(looking);
    stop();
  };
}
