import { restartApp } from './restart';

/** Runs the work when no other tab runs work of that name. Only safe addresses have locks: others run it at once. */
export function inOneTab<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  return navigator.locks ? navigator.locks.request(name, work) : work();
}

let channel: BroadcastChannel | undefined;
const openChannel = () => (channel ??= new BroadcastChannel('account'));

/** The tabs share the session and the storage: what another one still knows belongs to the last account or farm. */
export function restartOtherTabs(): void {
  openChannel().postMessage('changed');
}

/** Follows the other tabs into another account or farm. */
export function restartWithOtherTabs(): void {
  openChannel().onmessage = () => void restartApp();
}
