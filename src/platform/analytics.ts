import { buildSettings } from './buildSettings';
import { serviceOff } from './serviceOff';

export { forgetAnalyticsUser, startAnalytics, trackEvent } from './mixpanel';

async function firebaseAnalytics() {
  if (!buildSettings.firebase) return serviceOff('Firebase analytics');
  const firebase = await import('@react-native-firebase/analytics');
  return { ...firebase, service: firebase.getAnalytics() };
}

/** Sends an event to Firebase, which takes no blanks in the names of properties. */
export async function logEvent(name: string, properties?: Record<string, unknown>): Promise<void> {
  try {
    const firebase = await firebaseAnalytics();
    const named = Object.entries(properties ?? {}).map(([key, value]) => [key.replaceAll(' ', '_'), value]);
    await firebase?.logEvent(firebase.service, name, Object.fromEntries(named));
  } catch (error) {
    console.warn('Usage was not recorded', error);
  }
}

/** Firebase's id of this installation; "" if there is none. */
export async function appInstanceId(): Promise<string> {
  try {
    const firebase = await firebaseAnalytics();
    return (await firebase?.getAppInstanceId(firebase.service)) ?? '';
  } catch {
    return '';
  }
}
