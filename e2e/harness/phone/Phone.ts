import { randomUUID } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';

import type { PickedFile } from '../Visitor';

const photo = path.resolve(__dirname, '../../../server/demo/pictures/media/breeders/blue.jpg');

/** A message window or chooser of the system, above everything that the app draws. */
export type SystemDialog = {
  text: string;
  buttons: { text: string; onPress: () => void }[];
  /** What Android's back does to it; nothing where it may not be left so. */
  onBack?: () => void;
  /** Android has room for one message, and closes it for the next. */
  onReplaced?: () => void;
};

/** What a phone keeps while the app is closed, and what its system does for the app. The mocks answer from it. */
export class Phone {
  readonly storage = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly cookies = new Map<string, string>();
  /** The names of cookies without an expiry date. */
  readonly passingCookies = new Set<string>();
  /** The last one is in front. */
  readonly dialogs: SystemDialog[] = [];
  /** Android's passing notices, and when each has passed. They stay until they are read: a busy machine may look late. */
  readonly notices = new Map<string, number>();
  readonly openedAddresses: string[] = [];
  readonly networkListeners = new Set<() => void>();
  /** Hear whether the app is in front. */
  readonly stateListeners = new Set<(state: string) => void>();
  isOnline = true;
  /** What the next picker gives; a photo when left out. */
  fileToPick?: PickedFile;
  /** Where the newest file lies that the app has shared. */
  sharedFile?: string;
  codeBeforeCamera = '';
  /** Takes the keyboard away. */
  dismissKeyboard = () => {};
  restartApp = async () => {};
  /** How often the app was closed. Requests from before the last time get no answer any more. */
  closings = 0;

  readonly timers = new Set<NodeJS.Timeout>();

  constructor(readonly isTablet: boolean) {}

  /** Ends what the app has under way, and what the system shows for it. */
  closeApp() {
    this.closings += 1;
    this.timers.forEach(clearTimeout);
    this.timers.clear();
    this.networkListeners.clear();
    this.stateListeners.clear();
    this.dialogs.length = 0;
  }

  setOnline(isOnline: boolean) {
    this.isOnline = isOnline;
    for (const tell of this.networkListeners) tell();
  }

  /** iOS keeps cookies without an end only as long as the app runs; Android keeps them all. */
  forgetPassingCookies() {
    if (process.env.EXPO_OS === 'ios') for (const name of this.passingCookies) this.cookies.delete(name);
  }

  /** Android reads an entry as a row of a database, which has to fit into a window of 2 MB. */
  read(key: string) {
    const text = this.storage.get(key) ?? null;
    if (process.env.EXPO_OS === 'android' && Buffer.byteLength(`${key}${text}`) > 2 ** 21)
      throw new Error('Row too big to fit into CursorWindow');
    return text;
  }

  ask(dialog: SystemDialog) {
    // Nobody rates an app in the middle of their work.
    const refusal = dialog.buttons.find(({ text }) => text === 'No Thanks!');
    if (refusal) return refusal.onPress();
    const open = this.dialogs.findIndex(({ onReplaced }) => onReplaced);
    if (dialog.onReplaced && open >= 0) this.dialogs.splice(open, 1)[0]?.onReplaced?.();
    this.dialogs.push(dialog);
  }

  /** Copies the picked file to where the app may read it, as the system's pickers do. On Android they cover the app. */
  pick() {
    if (process.env.EXPO_OS === 'android')
      for (const state of ['background', 'active']) for (const tell of this.stateListeners) tell(state);
    const { File, Paths } = require('expo-file-system') as typeof import('expo-file-system');
    const { name, mimeType, buffer } = this.fileToPick ?? {
      name: path.basename(photo),
      mimeType: 'image/jpeg',
      buffer: fs.readFileSync(photo),
    };
    const file = new File(Paths.cache, randomUUID() + path.extname(name));
    file.write(new Uint8Array(buffer));
    return { uri: file.uri, name, mimeType, size: buffer.length };
  }
}

declare global {
  /** The phone of the present walk. */
  var phone: Phone;
}
