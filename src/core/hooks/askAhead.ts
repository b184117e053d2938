import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { onOwnFarm, ownFarm } from '#/core/requests/ownFarm';
import { halfAMinuteAgo } from '#/core/requests/SharedFact';
import { formats } from '#/core/settings/formats';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** Half as long as a save believes in an answer. */
const pause = 15_000;

let lastTime = -Infinity;

/** Asks what a save must know: whether the server is on this farm, and how the account writes days and weights. */
async function ask(since: number) {
  if (!(await TokenStorage.getAccessToken()) || (await NetworkStatus.isConnected()) === false) return;
  await Promise.allSettled([onOwnFarm(since), formats.askUnlessKnown(since)]);
}

/** For a form that is opened or filled in, so that its save need not ask. */
export function askAhead(): void {
  const now = Date.now();
  if (Math.abs(now - lastTime) < pause) return;
  lastTime = now;
  void ask(now);
}

/** For the press of "Save", or of a question's answer. What needs to know waits, the rest goes on. */
export function askForSave(): void {
  ownFarm.forgetIfQuick();
  formats.forgetIfQuick();
  void ask(halfAMinuteAgo());
}
