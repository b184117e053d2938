import * as Application from 'expo-application';

import { isAndroid } from './device';
import { isNewerVersion } from './isNewerVersion';

export type StoreVersion = {
  /** Whether the store's version is newer than the running one. */
  isNeeded: boolean;
  latestVersion: string;
};

/** The app to look for in the store. Without an `appId` it is the running one. */
export type StoreEntry = { appId?: string; appName?: string; ignoreErrors?: boolean };

const ownId = Application.applicationId ?? '';

export const StoreVersionChecker = {
  /** Asks the store for its version of the app. Rejects when it can't be asked or doesn't know the app. */
  async needsUpdate(): Promise<StoreVersion> {
    const latestVersion = isAndroid ? await playStoreVersion() : (await appStoreEntry())?.version;
    if (!latestVersion) throw new Error('The store names no version of the app');
    const running = Application.nativeApplicationVersion ?? '';
    return { isNeeded: isNewerVersion(latestVersion, running), latestVersion };
  },

  /** The address of the app's page in the store, "" when it has none. */
  async storeAddress({ appId, appName = 'app', ignoreErrors = false }: StoreEntry = {}): Promise<string> {
    if (isAndroid) return playStorePage(appId);
    try {
      return (await appStoreEntry(appId))?.trackViewUrl ?? '';
    } catch (error) {
      if (!ignoreErrors || !appId) throw error;
      return `https://apps.apple.com/app/${encodeURIComponent(appName)}/id${encodeURIComponent(appId)}`;
    }
  },
};

async function appStoreEntry(appId?: string) {
  const app = appId ? `id=${encodeURIComponent(appId)}` : `bundleId=${ownId}`;
  const answer = await fetch(`https://itunes.apple.com/lookup?${app}&time=${Date.now()}`);
  const { results } = (await answer.json()) as { results: { version: string; trackViewUrl: string }[] };
  return results[0];
}

const playStorePage = (appId = ownId) =>
  `https://play.google.com/store/apps/details?id=${encodeURIComponent(appId)}`;

/** Google Play has no API for this, so the version is read from the data in its page. */
async function playStoreVersion(): Promise<string | undefined> {
  const page = await (await fetch(`${playStorePage()}&hl=en`)).text();
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
}
