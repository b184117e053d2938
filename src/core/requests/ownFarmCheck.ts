import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { apiBaseUri } from '#/platform/buildSettings';
import { CachedCheck } from './CachedCheck';

/** Checks that the server's active farm is this device's. Other devices of the account may switch it. */
export const ownFarmCheck = new CachedCheck(async () => null);

/** Sets how the server is switched to this device's farm. That is part of `offline`: `core` can't import it. */
export const setFarmSwitcher = (check: CachedCheck['check']) => void (ownFarmCheck.check = check);

/** Requests that only read trust the check for a minute: a page may stay open while other devices switch farms. */
const aMinuteAgo = () => Date.now() - 60_000;

/**
 * Resolves when the server's active farm is this device's: before that, it answers with another farm's records. Checks
 * it only if no check has succeeded since `since`. Resolves with the server's answer if it was down.
 */
export const ensureOwnFarm = async (since = aMinuteAgo()) =>
  isFeatureOn('farm_management') ? ownFarmCheck.ensure(since) : null;

const accountsOwn = /^admin\/(farms|users\/settings)\b/;

/** Whether the answer at this address depends on the active farm. */
export const isOfFarm = (address: string) =>
  address.startsWith(`${apiBaseUri}admin/`) && !accountsOwn.test(address.slice(apiBaseUri.length));
