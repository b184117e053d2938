import { halfAMinuteAgo } from '#/core/requests/CachedCheck';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { isNetworkFast } from '#/core/requests/networkSpeed';
import { ensureOwnFarm, ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { formatsCheck } from '#/core/settings/formats';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** Milliseconds between two checks: half of the time for which a save trusts a check. */
const pause = 15_000;

let lastTime = -Infinity;

/** Checks what a save depends on: the server's active farm, and the account's date format and units. */
async function ask(since: number) {
  // Offline, a request may hang, and the next save would wait for it.
  if (!(await TokenStorage.getAccessToken()) || (await NetworkStatus.isConnected()) === false) return;
  await Promise.allSettled([ensureOwnFarm(since), formatsCheck.ensure(since)]);
}

/** Call it when a form is opened or filled in, so that its save needn't wait for these checks. */
export function prefetchChecks(): void {
  const now = Date.now();
  if (Math.abs(now - lastTime) < pause) return;
  lastTime = now;
  void ask(now);
}

/**
 * Call it when "Save" or the button of a question is pressed. Only requests that need the checks wait for them. On a
 * fast network, fresh checks are repeated, too.
 */
export function refreshChecks(): void {
  if (isNetworkFast()) [ownFarmCheck, formatsCheck].forEach((check) => check.invalidate());
  void ask(halfAMinuteAgo());
}
