import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

/** Starts the app's code again from the launch screen, in its newest installed package. Storage stays. */
export async function restartApp(): Promise<void> {
  if (Updates.isEnabled && !__DEV__) await Updates.reloadAsync();
  else await reloadAppAsync();
}

/** The same after a change of farm or account. */
export const leaveOldRecords = restartApp;
