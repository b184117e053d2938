import { AppAlert } from '#/core/alerts';

import { NetworkStatus } from './NetworkStatus';

/** Whether the internet is known to be reachable; tells the user when it isn't. */
export async function requireOnline(): Promise<boolean> {
  // In its first second iOS answers null. Then the next certain answer counts.
  if ((await NetworkStatus.isConnected()) ?? (await NetworkStatus.whenCertain())) return true;
  AppAlert.show('Network Connection', 'No internet connection found. Check your connection or try again.');
  return false;
}
