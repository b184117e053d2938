export type Account = { email: string; password: string };
export type PickedFile = { name: string; mimeType: string; buffer: Buffer };
export type SavedFile = { name: string; bytes: Buffer };

/** A part of the screen, which may have yet to appear. */
export type Part = {
  waitFor: (options?: { state?: 'visible' | 'hidden' }) => Promise<void>;
  isVisible: () => Promise<boolean>;
};
export type Field = Part & { inputValue: () => Promise<string>; focus: () => Promise<void> };

/**
 * Finds things as a person does, by what they read and hear, on whatever device runs the app. Only what is
 * visible counts. A name or text in quotes stands for the whole name of a control, and for a part of any other text.
 */
export abstract class Visitor {
  /** What the app wrote to the console, and the errors among it. */
  readonly console: string[] = [];
  readonly errors: string[] = [];

  constructor(private readonly account: Account) {}

  /** A button, tab, link or other control with this name; any text where none has it. */
  abstract control(name: string | RegExp): Part;
  abstract field(name: string | RegExp): Field;
  /** A chart or photo, by what a screen reader says of it. */
  abstract picture(name: string | RegExp): Part;
  /** How many texts like this are drawn, those on covered screens included. */
  abstract countDrawn(text: RegExp): Promise<number>;

  abstract press(name: string | RegExp): Promise<void>;
  /** Presses the last one of this name, such as the tab at the bottom. */
  abstract pressLast(name: string): Promise<void>;
  /** Keeps the finger on it, which marks the rows of most lists. */
  abstract hold(name: string | RegExp): Promise<void>;
  /** Presses an option of those of which one can be chosen. */
  abstract choose(option: string | RegExp): Promise<void>;
  /**
   * Presses a button of the sheet or dialog in front, where the screen below has one of the same name. With `about` it
   * waits for the one that holds this text: a menu may still be leaving, or a sheet be on its way. So take a text that
   * the one below hasn't got.
   */
  abstract pressInDialog(name: string | RegExp, about?: string | RegExp): Promise<void>;
  /** Back, as the system has it: Android's button, the swipe of iOS, the browser's arrow. */
  abstract goBack(): Promise<void>;

  abstract type(field: string | RegExp, text: string): Promise<void>;
  /** Types into the sheet or dialog in front, where the screen below has a field of the same name. */
  abstract typeInDialog(field: string | RegExp, text: string): Promise<void>;
  /** Enter, which on a phone is the keyboard's blue button, in the field that was typed into last. */
  abstract pressEnter(): Promise<void>;

  /** Waits until the text can be read. */
  abstract sees(text: string | RegExp): Promise<void>;
  /** Waits until the text can't be read any more. */
  abstract missesNow(text: string | RegExp): Promise<void>;
  /** Reads on in a long list until the text comes into view. */
  abstract scrollTo(text: string): Promise<void>;
  abstract hasMessage(): Promise<boolean>;

  /** Chooses a file, or else a photo, in the window that the button opens. */
  abstract pickFile(button: string, file?: PickedFile): Promise<void>;
  /** The file that the app hands to the device in the course of these steps. */
  abstract savedFile(steps: () => Promise<void>): Promise<SavedFile>;
  /** Whatever asks for the camera from now on sees a QR code with this text. */
  abstract holdBeforeCamera(text: string): Promise<void>;

  /** Closes the app and opens it again. */
  abstract restart(): Promise<void>;
  /** Takes the network away. The app itself stays on the device. */
  abstract cutNetwork(): Promise<void>;
  abstract restoreNetwork(): Promise<void>;
  /** Puts a text into the app's storage on the device. */
  abstract store(key: string, text: string): Promise<void>;
  protected abstract readStorage(): Promise<string>;
  /** Tells the app as the system does. */
  protected abstract tellState(state: 'background' | 'active'): Promise<void>;
  /** The names of the cookies, of which one is the session. */
  abstract cookies(): Promise<string[]>;
  abstract clearCookies(): Promise<void>;
  /** Addresses that the app has opened beside itself. */
  abstract openedAddresses(): string[];
  abstract pause(milliseconds: number): Promise<void>;

  /** Puts the app into the background, and takes it up again. */
  async leaveAndReturn() {
    await this.tellState('background');
    await this.tellState('active');
  }

  /** All that the app keeps on the device, as one text. */
  async stored(): Promise<string> {
    const text = await this.settle();
    await this.tellState('active');
    return text;
  }

  /**
   * Waits until the device has all that the app has loaded, and resolves with it. In the background the app hands over at
   * once what it would write later.
   */
  protected async settle(): Promise<string> {
    for (let before: string | undefined; ;) {
      await this.tellState('background');
      await this.pause(100);
      const now = await this.readStorage();
      if (now === before) return now;
      before = now;
    }
  }

  /** Opens a menu, such as "Menu of Acorn", and chooses one of its entries. */
  async pressInMenu(menu: string, entry: string) {
    await this.press(menu);
    await this.pressInDialog(entry);
  }

  /** Answers the question of a dialog. */
  async answer(button: string) {
    await this.pressInDialog(button, /Do you want to|Are you sure/);
  }

  async search(text: string) {
    await this.type(/^Search$/, text);
    await this.pressEnter();
  }

  /** Signs in from the welcome, up to the tabs. */
  async signIn({ email, password }: Account = this.account) {
    await this.press('Login');
    await this.type('Email Address', email);
    await this.type('Password', password);
    await this.press('Login');
    await this.sees('Dashboard');
  }

  /** Reads a message and puts it away, with those that follow it. */
  async reads(message: string | RegExp) {
    await this.sees(message);
    await this.dismissMessages();
  }

  /** Puts messages away until none is left. One may still be on its way: some follow two seconds later. */
  async dismissMessages() {
    for (let wait = 0; wait < 3000 && !(await this.hasMessage()); wait += 100) await this.pause(100);
    while (await this.hasMessage()) await this.putMessageAway();
  }

  protected async putMessageAway() {
    await this.press('OK').catch(async (error: unknown) => {
      // An app that restarts takes its messages along.
      if (await this.hasMessage()) throw error;
    });
    // The next one of the queue follows the one before.
    await this.pause(300);
  }
}
