import { leaveOldRecords } from './restart';

/** Runs the work when no other tab runs work of that name. Without HTTPS there are no locks, and it runs at once. */
export function inOneTab<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  return navigator.locks ? navigator.locks.request(name, work) : work();
}

let channel: BroadcastChannel | undefined;
const openChannel = () => (channel ??= new BroadcastChannel('account'));

/**
 * Tabs share the session and the storage: after a sign-in or a change of farm, the others would show records of the
 * former account or farm.
 */
export function restartOtherTabs(): void {
  openChannel().postMessage('changed');
}

/** Follows the other tabs into another account or farm. */
export function restartWithOtherTabs(): void {
  openChannel().onmessage = () => void leaveOldRecords();
}
