import { setTimeout as pause } from 'node:timers/promises';

import type { ReactTestRenderer } from 'react-test-renderer';

import type { Phone } from './phone/Phone';
import { clean, type Part, type Props, readTree, type TreeNode } from './phone/readTree';
import { type Account, type PickedFile, type SavedFile, Visitor } from './Visitor';

type Name = string | RegExp;
type Handler = (event: object) => void;
type RunningApp = ReactTestRenderer & { unstable_flushSync: (work: () => void) => void };

const roles = ['button', 'tab', 'link', 'menuitem', 'checkbox', 'radio', 'switch'];
const roleOf = ({ props }: Part) => String(props.role ?? props.accessibilityRole ?? '');
const labelOf = (props: Props) =>
  String(props.accessibilityLabel ?? props['aria-label'] ?? props.placeholder);
/** How often the visitor looks for something, every 50 ms: on a busy machine each look takes longer, as the app does. */
const patience = 300;

/** Whether the text is this one, or holds it. */
function isLike(wanted: Name, text: string, isExact = false): boolean {
  const given = clean(text);
  if (typeof wanted !== 'string') return wanted.test(given);
  return isExact ? given === clean(wanted) : given.toLowerCase().includes(clean(wanted).toLowerCase());
}

/** A visitor with a phone, of which there is the component tree. Only what stands in the window in front can be touched. */
export class TreeVisitor extends Visitor {
  private app?: RunningApp;
  /** Names the field that has the keyboard. */
  private focused?: string;
  private readonly laidOut = new WeakSet<Handler>();

  constructor(
    private readonly phone: Phone,
    /** Starts the app's code afresh. */
    private readonly start: () => Promise<ReactTestRenderer>,
    account: Account,
  ) {
    super(account);
    phone.dismissKeyboard = () => this.leaveField();
    phone.restartApp = () => this.reload();
  }

  async open() {
    this.app = (await this.start()) as RunningApp;
  }

  async close() {
    this.app?.unmount();
    // React cleans up a moment later.
    await this.pause(20);
    this.phone.closeApp();
  }

  /** Everything that can be seen. What would end the app on a phone is an error here. */
  private look() {
    const tree = readTree(this.app?.toJSON() as TreeNode | null);
    for (const text of tree.strayTexts) this.fail(`The text "${text}" stands outside of a text element`);
    for (const { props } of tree.parts) this.layOut(props.onLayout as Handler | undefined);
    return tree;
  }

  /** Tells a part how large it is, which only the drawing side knows: here all fill the screen. */
  private layOut(onLayout?: Handler) {
    if (!onLayout || this.laidOut.has(onLayout)) return;
    this.laidOut.add(onLayout);
    onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 600 } } });
  }

  /** Lets the app answer an event of the system at once. React draws what follows from it before the next one. */
  private tell<Event extends unknown[]>(handler: unknown, ...event: Event) {
    this.app?.unstable_flushSync(() => (handler as ((...event: Event) => void) | undefined)?.(...event));
  }

  private fail(error: string) {
    if (!this.errors.includes(error)) this.errors.push(error);
  }

  /** What stands in the window in front. */
  private reachable(): Part[] {
    if (this.phone.dialogs.length) return [];
    const { parts, windows } = this.look();
    return parts.filter(({ window }) => window === windows.length - 1);
  }

  private async until<Found>(find: () => Found | undefined | false, wish: string): Promise<Found> {
    for (let looks = 1; ; looks += 1, await this.pause(50)) {
      const found = find();
      if (found) return found;
      if (looks > patience) throw new Error(`Waited in vain: ${wish}\n${this.describe()}`);
    }
  }

  /** All that can be read on the screen. */
  describe(): string {
    const { parts, windows } = this.look();
    const texts = windows.map((_, index) =>
      parts.filter(({ window, type }) => window === index && type === 'Text').map(({ text }) => clean(text)),
    );
    const dialogs = this.phone.dialogs.map(({ text, buttons }) => [
      text,
      ...buttons.map((button) => button.text),
    ]);
    return [...texts, ...dialogs].map((lines) => lines.join(' | ')).join('\n--- in front of it:\n');
  }

  private part(find: () => Part | undefined, wish: string) {
    return {
      waitFor: async ({ state = 'visible' }: { state?: 'visible' | 'hidden' } = {}) =>
        void (await this.until(() => Boolean(find()) === (state === 'visible'), `${wish} ${state}`)),
      isVisible: async () => Boolean(find()),
    };
  }

  private controls(name: Name): Part[] {
    const isExact = typeof name === 'string';
    return this.reachable().filter((part) =>
      roles.includes(roleOf(part))
        ? isLike(name, part.name, isExact)
        : part.type === 'Text' && isLike(name, part.text, isExact),
    );
  }

  control(name: Name) {
    return this.part(() => this.controls(name)[0], `control ${name}`);
  }

  picture(name: Name) {
    const isPicture = (part: Part) => /^ima?ge?$/.test(roleOf(part)) && isLike(name, part.name);
    return this.part(() => this.look().parts.find(isPicture), `picture ${name}`);
  }

  private findField(name: Name): Part | undefined {
    return this.reachable().find(
      ({ type, props }) =>
        type === 'TextInput' &&
        [props.accessibilityLabel, props['aria-label'], props.placeholder].some(
          (label) => typeof label === 'string' && isLike(name, label),
        ),
    );
  }

  field(name: Name) {
    const find = () => this.findField(name);
    return {
      ...this.part(find, `field ${name}`),
      inputValue: async () => {
        const { props } = await this.until(find, `field ${name}`);
        return String(props.value ?? props.defaultValue ?? '');
      },
      focus: async () => this.enterField(name),
    };
  }

  async countDrawn(text: RegExp) {
    return this.look().parts.filter((part) => part.type === 'Text' && isLike(text, part.text)).length;
  }

  /** A finger on the part for so long. */
  private async touch({ touched }: Part, duration = 0) {
    this.phone.notices.clear();
    const event = {
      persist() {},
      stopPropagation() {},
      currentTarget: { measure() {} },
      nativeEvent: { pageX: 0, pageY: 0, touches: [], changedTouches: [], timestamp: Date.now() },
    };
    if (!touched) return;
    // A link inside a text.
    if (!touched.onResponderGrant) return this.tell(touched.onPress, event);
    this.tell(touched.onResponderGrant, event);
    if (duration) await this.pause(duration);
    this.tell(touched.onResponderRelease, event);
    // No user presses twice within less time.
    await this.pause(150);
  }

  private async pressOne(find: () => Part | undefined, wish: string, duration?: number) {
    const part = await this.until(() => {
      const found = find();
      // What is switched off for the moment takes no touch.
      const takes = found?.touched?.onStartShouldSetResponder as (() => boolean) | undefined;
      return found?.touched && takes?.() !== false && found;
    }, wish);
    await this.touch(part, duration);
  }

  /** Presses the button of the system's own window, if one is in front. */
  private answerSystem(name: Name): boolean {
    const dialog = this.phone.dialogs.at(-1);
    const button = dialog?.buttons.find(({ text }) => isLike(name, text, true));
    if (!button) return false;
    this.phone.dialogs.pop();
    this.tell(button.onPress);
    return true;
  }

  async press(name: Name) {
    const find = () => this.controls(name).find(({ touched }) => touched);
    let isOfSystem = false;
    // A window of the system may still be on its way.
    await this.until(() => (isOfSystem = this.answerSystem(name)) || find(), `press ${name}`);
    await (isOfSystem ? this.pause(50) : this.pressOne(find, `press ${name}`));
  }

  async pressLast(name: string) {
    await this.pressOne(
      () => this.controls(name).findLast(({ touched }) => touched),
      `press the last ${name}`,
    );
  }

  async hold(name: Name) {
    await this.pressOne(() => this.controls(name)[0], `hold ${name}`, 700);
  }

  async choose(option: Name) {
    const isExact = typeof option === 'string';
    const isOption = (part: Part) => roleOf(part) === 'radio' && isLike(option, part.name, isExact);
    await this.pressOne(() => this.reachable().find(isOption), `choose ${option}`);
  }

  async pressInDialog(name: Name, about: Name = '') {
    const find = () => {
      const parts = this.reachable();
      return parts.some(({ text }) => isLike(about, text)) ? this.controls(name).at(-1) : undefined;
    };
    await this.until(() => this.phone.dialogs.length || find(), `${name} in a dialog about ${about}`);
    if (!this.answerSystem(name)) await this.pressOne(find, `${name} in a dialog about ${about}`);
  }

  async goBack() {
    const dialog = this.phone.dialogs.at(-1);
    const window = this.look().windows.slice(1).at(-1);
    const { DeviceEventEmitter, Platform } = require('react-native') as typeof import('react-native');
    if (Platform.OS === 'ios') {
      // The swipe from the edge leaves a screen, and neither a message nor a sheet.
      const screens = this.reachable().filter(
        ({ props }) => props.onDismissed && props.gestureEnabled !== false,
      );
      const swiped = screens.at(-1)?.props;
      // A screen with unsaved entries comes back, and the app learns that the user tried to leave it.
      const event = swiped?.preventNativeDismiss ? swiped.onNativeDismissCancelled : swiped?.onDismissed;
      if (!window && !dialog) this.tell(event, { nativeEvent: { dismissCount: 1 } });
    } else if (dialog) {
      if (dialog.onBack) this.phone.dialogs.pop();
      this.tell(dialog.onBack);
    } else if (window) this.tell(window.props.onRequestClose);
    else this.tell(() => DeviceEventEmitter.emit('hardwareBackPress'));
    await this.pause(50);
  }

  private async enterField(name: Name) {
    const part = await this.until(() => this.findField(name), `field ${name}`);
    if (part.props.editable === false) throw new Error(`Nothing can be typed into ${name}`);
    this.leaveField();
    this.focused = labelOf(part.props);
    this.tell(part.props.onFocus, { nativeEvent: {} });
  }

  /** The field that has the keyboard, as it is drawn now. */
  private focusedProps(): Props | undefined {
    const isFocused = ({ type, props }: Part) => type === 'TextInput' && labelOf(props) === this.focused;
    return this.look().parts.findLast(isFocused)?.props;
  }

  private leaveField() {
    const props = this.focused ? this.focusedProps() : undefined;
    this.focused = undefined;
    this.tell(props?.onBlur, { nativeEvent: {} });
  }

  async type(field: Name, text: string) {
    await this.enterField(field);
    // At once: a window that is just opening still takes the keyboard away.
    const props = this.focusedProps();
    if (!props) {
      const cause = this.focused ? 'it is gone' : 'the app has taken its keyboard away';
      throw new Error(`Nothing takes the text for ${field}: ${cause}\n${this.describe()}`);
    }
    this.tell(() => {
      (props.onChange as Handler | undefined)?.({ nativeEvent: { text } });
      (props.onChangeText as ((text: string) => void) | undefined)?.(text);
    });
    await this.pause(20);
  }

  async typeInDialog(field: Name, text: string) {
    await this.type(field, text);
  }

  async pressEnter() {
    const props = this.focusedProps();
    this.tell(props?.onSubmitEditing, { nativeEvent: { text: props?.value ?? '' } });
    await this.pause(50);
  }

  private canRead(text: Name): boolean {
    const { dialogs, notices } = this.phone;
    const read = [
      ...dialogs.flatMap((dialog) => [dialog.text, ...dialog.buttons.map((button) => button.text)]),
      ...notices.keys(),
    ];
    return read.some((one) => isLike(text, one)) || this.look().parts.some((part) => isLike(text, part.text));
  }

  async sees(text: Name) {
    await this.until(() => this.canRead(text), `see ${text}`);
  }

  async missesNow(text: Name) {
    await this.until(() => !this.canRead(text), `${text} gone`);
  }

  async scrollTo(text: string) {
    for (let y = 0; !this.canRead(text); y += 300) {
      if (y > 30_000) throw new Error(`No end of the list shows "${text}"\n${this.describe()}`);
      const nativeEvent = {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: 1e6 },
        layoutMeasurement: { width: 390, height: 700 },
      };
      for (const { props } of this.reachable()) {
        if (!props.horizontal) (props.onScroll as Handler | undefined)?.({ nativeEvent });
      }
      await this.pause(50);
    }
  }

  async hasMessage() {
    return this.phone.dialogs.length > 0 || this.phone.notices.size > 0;
  }

  protected override async putMessageAway() {
    const { notices } = this.phone;
    // Android's notices go by themselves, and none is shown a second time before.
    await this.pause(Math.max(0, ...notices.values()) - Date.now());
    notices.clear();
    if (this.phone.dialogs.length) await super.putMessageAway();
  }

  async pickFile(button: string, file?: PickedFile) {
    this.phone.fileToPick = file;
    await this.press(button);
  }

  async savedFile(steps: () => Promise<void>): Promise<SavedFile> {
    this.phone.sharedFile = undefined;
    const { Directory, File } = require('expo-file-system') as typeof import('expo-file-system');
    const downloads = new Directory('file:///storage/emulated/0/Download');
    downloads.create({ intermediates: true, idempotent: true });
    const before = downloads.list().length;
    await steps();
    const file = await this.until(() => {
      if (this.phone.sharedFile) return new File(this.phone.sharedFile);
      const files = downloads.list();
      return files.length > before && (files.at(-1) as InstanceType<typeof File>);
    }, 'a saved file');
    return { name: file.name, bytes: Buffer.from(await file.bytes()) };
  }

  async holdBeforeCamera(text: string) {
    this.phone.codeBeforeCamera = text;
  }

  async restart() {
    this.phone.forgetPassingCookies();
    await this.reload();
  }

  /** The app starts its code afresh, without being closed. */
  private async reload() {
    await this.settle();
    await this.close();
    this.focused = undefined;
    await this.open();
  }

  protected async tellState(state: 'background' | 'active') {
    for (const tell of this.phone.stateListeners) tell(state);
  }

  async cutNetwork() {
    this.phone.setOnline(false);
  }

  async restoreNetwork() {
    this.phone.setOnline(true);
  }

  async store(key: string, text: string) {
    this.phone.storage.set(key, text);
  }

  protected async readStorage() {
    return [...this.phone.storage.values(), ...this.phone.secrets.values()].join();
  }

  async cookies() {
    return [...this.phone.cookies.keys()];
  }

  async clearCookies() {
    this.phone.cookies.clear();
  }

  openedAddresses() {
    return this.phone.openedAddresses;
  }

  async pause(milliseconds: number) {
    await pause(milliseconds);
  }
}
