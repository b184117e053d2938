import { AppAlert } from '#/core/alerts';

import { NetworkStatus } from './NetworkStatus';

/** Whether the internet is known to be reachable; tells the user when it isn't. */
export async function requireOnline(): Promise<boolean> {
  if (await NetworkStatus.isConnected()) return true;
  AppAlert.show('Network Connection', 'No internet connection found. Check your connection or try again.');
  return false;
}
