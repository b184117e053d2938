import { Alert, AppState, ToastAndroid } from 'react-native';

import type { AppMessage, MessageButton } from './AppMessage';
import { isAndroid } from './device';

/** The first one is on the screen. Android has room for one: the next would close it, and a question never be answered. */
const waiting: AppMessage[] = [];
/** Counts the windows: of a message that is shown again, only the newest one answers. */
let shown = 0;
/** The first one waits for the user to come back to the app. */
let isHeld = false;

/** The system's own message window. Several show one after the other. */
export function showAlert(message: AppMessage): void {
  if (isRepeated(message)) return;
  waiting.push(message);
  if (waiting.length === 1) showNext();
}

const isRepeated = ({ title, message, isMerged }: AppMessage) =>
  isMerged && waiting.some((other) => other.isMerged && other.title === title && other.message === message);

function showNext(): void {
  const next = waiting[0];
  // iOS would show it in a window that belongs to no screen: nobody could answer, and all others would wait.
  isHeld = !isAndroid && AppState.currentState === 'background';
  if (!next || isHeld) return;
  const { title, message, cancelable = false } = next;
  const buttons: MessageButton[] = next.buttons?.length ? next.buttons : [{ text: 'OK' }];
  const turn = ++shown;

  function close(button?: MessageButton): void {
    if (turn !== shown) return;
    try {
      button?.onPress?.();
    } finally {
      waiting.shift();
      showNext();
    }
  }

  const drawn = buttons.map((button) => ({ ...button, onPress: () => close(button) }));
  Alert.alert(title, message, drawn, { cancelable, onDismiss: () => close() });
}

// Android drops what it is asked to show while another app is in front, so it is always asked again.
AppState.addEventListener('change', (state) => {
  if (state === 'active' && (isAndroid || isHeld)) showNext();
});

/** What Android's merged notices say at the moment. */
const passing = new Set<string>();

/** Android's passing notice; it exists only there. */
export function showToast(message: string, long = false, isMerged = false): void {
  if (isMerged) {
    if (passing.has(message)) return;
    passing.add(message);
    setTimeout(() => passing.delete(message), long ? 3500 : 2000);
  }
  ToastAndroid.show(message, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
