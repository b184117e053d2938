import { applicationId } from 'expo-application';
import { Linking } from 'react-native';

import { isAndroid } from './device';

/** Where the system lets the user allow our messages. */
export async function openNotificationSettings(): Promise<void> {
  if (!isAndroid) return Linking.openSettings();
  await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
  ]);
}
