import Constants from 'expo-constants';

export type StoreVersion = { isNeeded: boolean; latestVersion: string };

/** A browser always runs the newest version. */
export async function storeVersion(): Promise<StoreVersion> {
  return { isNeeded: false, latestVersion: Constants.expoConfig?.version ?? '' };
}

export async function storeAddress(): Promise<string> {
  return '';
}
