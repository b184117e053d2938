import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { onOwnFarm, ownFarm } from '#/core/requests/ownFarm';
import { halfAMinuteAgo } from '#/core/requests/SharedFact';
import { formats } from '#/core/settings/formats';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** Milliseconds between two checks: half of the time for which a save trusts a check. */
const pause = 15_000;

let lastTime = -Infinity;

/** Checks what a save depends on: the server's active farm, and the account's date format and units. */
async function ask(since: number) {
  if (!(await TokenStorage.getAccessToken()) || (await NetworkStatus.isConnected()) === false) return;
  await Promise.allSettled([onOwnFarm(since), formats.askUnlessKnown(since)]);
}

/** Call it when a form is opened or filled in, so that its save needn't wait for these checks. */
export function askAhead(): void {
  const now = Date.now();
  if (Math.abs(now - lastTime) < pause) return;
  lastTime = now;
  void ask(now);
}

/** Call it when "Save" or the button of a question is pressed. Only requests that need the checks wait for them. */
export function askForSave(): void {
  ownFarm.forgetIfQuick();
  formats.forgetIfQuick();
  void ask(halfAMinuteAgo());
}
