import { PermissionsAndroid } from 'react-native';

import { buildSettings } from './buildSettings';
import { isAndroid, systemVersion } from './device';
import { serviceOff } from './serviceOff';

/** Whether this build receives push messages. */
export const hasPush = Boolean(buildSettings.firebase);

async function firebaseMessaging() {
  if (!hasPush) return serviceOff('Push messages');
  const firebase = await import('@react-native-firebase/messaging');
  return { ...firebase, service: firebase.getMessaging() };
}

/** Refused is 0 and never asked -1; every other answer lets messages appear, if only quietly. */
const isGranted = (status: number) => status > 0;

export async function isPushPermitted(): Promise<boolean> {
  const firebase = await firebaseMessaging();
  return firebase ? isGranted(await firebase.hasPermission(firebase.service)) : false;
}

/** Asks the user. Resolves with the answer, whatever it is; rejects when it can't be asked. */
export async function askPushPermission(): Promise<boolean> {
  const firebase = await firebaseMessaging();
  if (!firebase) return false;
  if (!isAndroid) return isGranted(await firebase.requestPermission(firebase.service));
  if (systemVersion < 13) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Makes the system accept messages for this device, which the token needs. */
export async function registerForPush(): Promise<void> {
  const firebase = await firebaseMessaging();
  if (!firebase || firebase.isDeviceRegisteredForRemoteMessages(firebase.service)) return;
  await firebase.registerDeviceForRemoteMessages(firebase.service);
}

/** Where the server sends this device's messages; "" while push messages are off. */
export async function pushToken(): Promise<string> {
  const firebase = await firebaseMessaging();
  return firebase ? firebase.getToken(firebase.service) : '';
}

/** Tells of each new token until the function that it gives back is called. */
export function onPushTokenChange(listener: (token: string) => void): () => void {
  let isListening = true;
  let stop: (() => void) | undefined;
  firebaseMessaging().then(
    (firebase) => {
      if (firebase && isListening) stop = firebase.onTokenRefresh(firebase.service, listener);
    },
    (error: unknown) => console.warn('Changes of the push token are not followed', error),
  );
  return () => {
    isListening = false;
    stop?.();
  };
}

export async function deletePushToken(): Promise<void> {
  const firebase = await firebaseMessaging();
  await firebase?.deleteToken(firebase.service);
}

/** The system shows a message that arrives in the background by itself; the app only takes note. */
export function installBackgroundPushHandler(): void {
  firebaseMessaging().then(
    (firebase) =>
      firebase?.setBackgroundMessageHandler(firebase.service, async (message) =>
        console.info('A push message arrived in the background', message.messageId),
      ),
    (error: unknown) => console.warn('Push messages did not start', error),
  );
}
