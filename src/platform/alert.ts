import { Alert, AppState, ToastAndroid } from 'react-native';

import type { AppMessage, MessageButton } from './AppMessage';
import { isAndroid } from './device';

/**
 * Messages in order; the first is on the screen. Android shows only one: a second would close the first, whose question
 * would never be answered.
 */
const waiting: AppMessage[] = [];
/** Counts the windows. A message may be shown again, and then only its newest window can answer. */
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
  // In the background, iOS would use a window that belongs to no screen, where nobody could answer.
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

// Android drops a message while another app is in front, so the message is always shown again.
AppState.addEventListener('change', (state) => {
  if (state === 'active' && (isAndroid || isHeld)) showNext();
});

/** The texts of the merged toasts on the screen. */
const passing = new Set<string>();

/** A toast. Only Android has them. */
export function showToast(message: string, long = false, isMerged = false): void {
  if (isMerged) {
    if (passing.has(message)) return;
    passing.add(message);
    setTimeout(() => passing.delete(message), long ? 3500 : 2000);
  }
  ToastAndroid.show(message, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
