import * as Application from 'expo-application';
import * as StoreReview from 'expo-store-review';

import { buildSettings } from './buildSettings';
import { isAndroid } from './device';
import { openExternal } from './openExternal';

/**
 * Asks for a rating: with the system's own prompt, or else on the app's page in the store.
 * Resolves with whether the user got to one of them; the stores don't tell what came of it.
 */
export async function askForRating({ inApp }: { inApp: boolean }): Promise<boolean> {
  return (inApp && (await askInApp())) || openStorePage();
}

async function askInApp(): Promise<boolean> {
  try {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  } catch (error) {
    console.warn('The rating prompt did not open', error);
    return false;
  }
}

async function openStorePage(): Promise<boolean> {
  const address = reviewAddress();
  if (!address) {
    console.info('No rating: the app has no page in the store');
    return false;
  }
  try {
    await openExternal(address);
    return true;
  } catch (error) {
    console.warn("The app's page in the store did not open", error);
    return false;
  }
}

function reviewAddress(): string | null {
  if (isAndroid) return `https://play.google.com/store/apps/details?id=${Application.applicationId}`;
  const { appStoreId } = buildSettings;
  return appStoreId ? `https://apps.apple.com/app/id${appStoreId}?action=write-review` : null;
}
