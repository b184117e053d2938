import { NetworkStatus } from './requests/NetworkStatus';
import { wakeScreens } from './wakeScreens';

/** A change without an answer may have been done, and a refused one may have met what another device did before. */
export async function wakeAfterFailure(): Promise<void> {
  if ((await NetworkStatus.isConnected()) !== false) wakeScreens();
}
