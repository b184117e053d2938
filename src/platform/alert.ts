import { Alert, ToastAndroid } from 'react-native';

import type { AppMessage } from './AppMessage';

/** The system's own message window. Several show one after the other. */
export function showAlert({ title, message, buttons, cancelable }: AppMessage): void {
  Alert.alert(title, message, buttons, cancelable === undefined ? undefined : { cancelable });
}

/** Android's passing notice; it exists only there. */
export function showToast(message: string, long = false): void {
  ToastAndroid.show(message, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
