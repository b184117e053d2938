import { Alert, ToastAndroid } from 'react-native';

import type { AppMessage } from './AppMessage';

/** What the user has yet to read. A lost connection fails many requests at once; one notice of it is enough. */
const unread = new Set<string>();

/** The system's own message window. Several show one after the other. */
export function showAlert({ title, message, buttons, cancelable = false }: AppMessage): void {
  if (buttons?.length) return Alert.alert(title, message, buttons, { cancelable });
  const notice = `${title}\n${message}`;
  if (unread.has(notice)) return;
  unread.add(notice);
  const onRead = () => void unread.delete(notice);
  Alert.alert(title, message, [{ text: 'OK', onPress: onRead }], { cancelable, onDismiss: onRead });
}

/** Android's passing notice; it exists only there. */
export function showToast(message: string, long = false): void {
  if (unread.has(message)) return;
  unread.add(message);
  setTimeout(() => unread.delete(message), long ? 3500 : 2000);
  ToastAndroid.show(message, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
