import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Answer } from './Answer';
import { SharedFact } from './SharedFact';

/** Puts the server on this device's farm. Gives its answer when it failed at that. */
type Move = () => Promise<Answer<never> | null>;

let move: Move = async () => null;

/** Says how to get there. */
export const reachOwnFarmBy = (way: Move) => void (move = way);

/** That the server is on this device's farm. Another device of the account may move it to another one. */
export const ownFarm = new SharedFact(() => move());

/** What is only looked at believes in the farm for a minute: a page may stay in front all day while others sign in. */
const aMinuteAgo = () => Date.now() - 60_000;

/**
 * Resolves when the server is on this device's farm; until then its answers tell of another herd. It is told again if
 * the last time wasn't after `since`.
 */
export const onOwnFarm = async (since = aMinuteAgo()): ReturnType<Move> =>
  isFeatureOn('farm_management') ? ownFarm.askUnlessKnown(since) : null;

const accountsOwn = /^admin\/(farms|users\/settings)\b/;

/** Whether an address leads to records, of which each farm has its own. */
export const isOfFarm = (address: string) =>
  address.startsWith(`${apiBaseUri}admin/`) && !accountsOwn.test(address.slice(apiBaseUri.length));
