import { appVersion } from './buildSettings';
import type { StoreEntry, StoreVersion } from './StoreVersionChecker';

/** A browser always runs the newest version, and has no store. */
export const StoreVersionChecker = {
  async needsUpdate(): Promise<StoreVersion> {
    return { isNeeded: false, latestVersion: appVersion };
  },
  async storeAddress(_app?: StoreEntry): Promise<string> {
    return '';
  },
};
