import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Answer } from './Answer';

/** Puts the server on this device's farm. Gives its answer when it failed at that. */
type Move = () => Promise<Answer<never> | null>;

let move: Move = async () => null;
let moving: ReturnType<Move> | undefined;
/** When the server was told last; never, as long as it needn't be. */
let toldAt = Infinity;

/** A request that a weak line has swallowed must not hold up all others: after this time it is sent once more. */
const patience = 10_000;

export function askSurely<Result>(ask: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const again = setTimeout(() => void ask().then(resolve, reject), patience);
    void ask()
      .then(resolve, reject)
      .finally(() => clearTimeout(again));
  });
}

/** Says how to get there. */
export const reachOwnFarmBy = (way: Move) => void (move = way);

/** Another device of the account may have moved the server to another farm since. */
export function doubtFarm(): void {
  moving = undefined;
  toldAt = Infinity;
}

/** The server has just been told. */
export const trustFarm = () => void (toldAt = Date.now());

/** Whether the server was told after this moment. */
export const isFarmToldSince = (moment: number) => toldAt > moment && toldAt !== Infinity;

/** What is only looked at believes in the farm for a minute: a page may stay in front all day while others sign in. */
const aMinuteAgo = () => Date.now() - 60_000;

/**
 * What is saved must not land on another farm, where nobody would find it. A save asks for the newest record first, and
 * on a slow line that shouldn't take another round.
 */
export const justNow = () => Date.now() - 10_000;

/**
 * Resolves when the server is on this device's farm; until then its answers tell of another herd. It is told again if
 * the last time wasn't after `since`.
 */
export async function onOwnFarm(since = aMinuteAgo()): ReturnType<Move> {
  if (!isFeatureOn('farm_management')) return null;
  if (toldAt <= since) doubtFarm();
  if (!moving) {
    const begun = askSurely(move);
    // Whoever asks next tries again.
    const forget = () => moving === begun && doubtFarm();
    // A partner may add a second farm to the only one, so that doesn't hold for longer either.
    begun.then((failure) => (failure ? forget() : moving === begun && trustFarm()), forget);
    moving = begun;
  }
  return moving;
}

const accountsOwn = /^admin\/(farms|users\/settings)\b/;

/** Whether an address leads to records, of which each farm has its own. */
export const isOfFarm = (address: string) =>
  address.startsWith(`${apiBaseUri}admin/`) && !accountsOwn.test(address.slice(apiBaseUri.length));
