import * as Application from 'expo-application';

import { isAndroid } from './device';
import { isNewerVersion } from './isNewerVersion';

export type StoreVersion = {
  /** Whether the store's version is newer than the running one. */
  isNeeded: boolean;
  latestVersion: string;
};

const appId = Application.applicationId ?? '';
const playStorePage = `https://play.google.com/store/apps/details?id=${appId}`;

/** Asks the store for its version of the app. Rejects when it can't be asked or doesn't know the app. */
export async function storeVersion(): Promise<StoreVersion> {
  const latestVersion = isAndroid ? await playStoreVersion() : (await appStoreEntry())?.version;
  if (!latestVersion) throw new Error('The store names no version of the app');
  const running = Application.nativeApplicationVersion ?? '';
  return { isNeeded: isNewerVersion(latestVersion, running), latestVersion };
}

/** The address of the app's page in the store, "" when it has none. */
export async function storeAddress(): Promise<string> {
  return isAndroid ? playStorePage : ((await appStoreEntry())?.trackViewUrl ?? '');
}

async function appStoreEntry() {
  const answer = await fetch(`https://itunes.apple.com/lookup?bundleId=${appId}&time=${Date.now()}`);
  const { results } = (await answer.json()) as { results: { version: string; trackViewUrl: string }[] };
  return results[0];
}

/** The store has no service to ask; its page holds the version among the data that it draws. */
async function playStoreVersion(): Promise<string | undefined> {
  const page = await (await fetch(`${playStorePage}&hl=en`)).text();
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
}
