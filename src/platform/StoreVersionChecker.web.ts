import { appVersion } from './buildSettings';

export type StoreVersion = { isNeeded: boolean; latestVersion: string };
export type StoreEntry = { appId?: string; appName?: string; ignoreErrors?: boolean };

/** A browser always runs the newest version, and has no store. */
export const StoreVersionChecker = {
  async needsUpdate(): Promise<StoreVersion> {
    return { isNeeded: false, latestVersion: appVersion };
  },
  async storeAddress(_app?: StoreEntry): Promise<string> {
    return '';
  },
};
