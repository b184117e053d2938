import type { AppMessage, MessageButton } from './AppMessage';

/**
 * The browser's messages. They are plain page elements, so that they work before the first screen is
 * drawn, and real modal dialogs, so that they lie above every sheet and keep the keyboard.
 */
export function showAlert(message: AppMessage): void {
  const isSame = (other: AppMessage) => other.title === message.title && other.message === message.message;
  if (message.isMerged && waiting.some(isSame)) return;
  waiting.push(message);
  if (waiting.length === 1) showNext();
}

/** Browsers have no toasts, so the text is shown as an alert. */
export function showToast(message: string, _long = false, isMerged = false): void {
  showAlert({ title: '', message, isMerged });
}

/** The first one is on the screen. */
const waiting: AppMessage[] = [];

function showNext(): void {
  const message = waiting[0];
  if (!message) return;
  const buttons = message.buttons?.length ? message.buttons : [{ text: 'OK' }];
  const dialog = element('dialog', 'app-message');
  dialog.setAttribute('role', 'alertdialog');
  const sheet = element('div', 'app-message-sheet');
  sheet.append(...texts(dialog, message));
  dialog.append(sheet);

  function close(button?: MessageButton): void {
    // Only closing gives the focus back to where it was.
    dialog.close();
    dialog.remove();
    try {
      button?.onPress?.();
    } finally {
      waiting.shift();
      showNext();
    }
  }

  const row = element('div', buttons.length > 2 ? 'app-message-column' : 'app-message-row');
  for (const button of buttons) {
    const drawn = element('button', `app-message-${button.style ?? 'default'}`, button.text);
    drawn.type = 'button';
    drawn.autofocus = button === safest(buttons);
    drawn.onclick = () => close(button);
    row.append(drawn);
  }
  sheet.append(row);

  const canLeave = message.cancelable === true;
  dialog.oncancel = (event) => {
    event.preventDefault();
    // The sheet below would close when the same "Escape" is released, so that event is stopped. An untrusted event
    // comes from `followBrowserBack`, without a key.
    if (event.isTrusted)
      addEventListener('keyup', (released) => released.stopPropagation(), { capture: true, once: true });
    const way =
      buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
    if (way || canLeave) close(way);
  };
  // Only the backdrop around the sheet is the dialog itself. A tap on it must not take the focus either.
  dialog.onmousedown = (event) => {
    if (event.target === dialog) event.preventDefault();
  };
  dialog.onclick = (event) => {
    if (event.target === dialog && canLeave) close();
  };

  addStyles();
  document.body.append(dialog);
  dialog.showModal();
}

/** What a careless "Enter" may press: never what destroys something. */
function safest(buttons: MessageButton[]): MessageButton | undefined {
  const isDangerous = buttons.some(({ style }) => style === 'destructive');
  return buttons.find(({ style }) => (style === 'cancel') === isDangerous) ?? buttons[0];
}

function texts(dialog: HTMLElement, { title, message }: AppMessage): HTMLElement[] {
  const drawn: HTMLElement[] = [];
  if (title) {
    const heading = element('h2', '', title);
    heading.id = 'app-message-title';
    dialog.setAttribute('aria-labelledby', heading.id);
    drawn.push(heading);
  }
  if (message) {
    const text = element('p', '', message);
    text.id = 'app-message-text';
    dialog.setAttribute(title ? 'aria-describedby' : 'aria-labelledby', text.id);
    drawn.push(text);
  }
  return drawn;
}

function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  name: string,
  text = '',
): HTMLElementTagNameMap[K] {
  const made = document.createElement(tag);
  made.className = name;
  made.textContent = text;
  return made;
}

function addStyles(): void {
  const id = 'app-message-styles';
  if (document.getElementById(id)) return;
  const style = element('style', '', css);
  style.id = id;
  document.head.append(style);
}

const css = `
.app-message {
  box-sizing: border-box; width: min(340px, calc(100vw - 48px)); max-height: calc(100vh - 48px);
  margin: auto; padding: 0; overflow: auto; border: 0; border-radius: 16px;
  background: #fff; color: #1d2b24; text-align: center; overflow-wrap: anywhere;
  font: 16px/1.45 HelveticaLTStd-Roman, Helvetica, Arial, sans-serif; font-synthesis: none;
  box-shadow: 0 12px 40px rgba(0, 30, 15, 0.28); animation: app-message 140ms ease-out;
}
.app-message::backdrop { background: rgba(10, 25, 18, 0.45); animation: app-message-veil 140ms ease-out; }
.app-message-sheet { padding: 24px 20px 20px; }
.app-message h2 { margin: 0 0 8px; font-size: 19px; line-height: 1.3; }
.app-message p { margin: 0; white-space: pre-line; color: #46544c; }
.app-message-row, .app-message-column { display: flex; gap: 10px; margin-top: 22px; }
.app-message-column { flex-direction: column; }
.app-message button {
  flex: 1 1 0; min-height: 46px; padding: 10px 14px; border: 0; border-radius: 23px; cursor: pointer;
  font: inherit; touch-action: manipulation; background: #007944; color: #fff;
}
.app-message h2, .app-message button {
  font-family: HelveticaLTStd-Bold, Helvetica, Arial, sans-serif; font-weight: 700;
}
.app-message-column button { flex: none; }
.app-message .app-message-cancel { background: #e9f1ed; color: #00522e; }
.app-message .app-message-destructive { background: #c62f2f; }
.app-message button:active { opacity: 0.65; }
.app-message button:focus-visible { outline: 3px solid #7cc3a0; outline-offset: 2px; }
@keyframes app-message { from { opacity: 0; transform: scale(0.95); } }
@keyframes app-message-veil { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .app-message, .app-message::backdrop { animation: none; } }
`;
