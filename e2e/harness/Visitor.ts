import path from 'node:path';
import type { Locator, Page } from 'playwright-core';

import { fileFor } from '../../scripts/site';

/** What `npm run build` has made for browsers. */
export const builtApp = path.resolve(__dirname, '../../dist/web');

const photo = path.resolve(__dirname, '../../server/demo/pictures/media/breeders/blue.jpg');

type Account = { email: string; password: string };
type File = string | { name: string; mimeType: string; buffer: Buffer };

/**
 * Finds things as a person does, by what they read and hear. Screens that are covered by others stay in the
 * page, so only what is visible counts.
 */
export class Visitor {
  /** Everything that the app wrote to the console. */
  readonly console: string[] = [];
  readonly errors: string[] = [];
  /** The files that a browser has kept. */
  private readonly loaded = new Set<string>();

  constructor(
    readonly page: Page,
    private readonly account: Account,
  ) {
    page.on('console', (message) => {
      this.console.push(`${message.type()}: ${message.text()}`);
      // The browser reports each refused request as an error, wanted or not.
      const isRequest = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !isRequest) this.errors.push(message.text());
    });
    page.on('response', (response) => this.loaded.add(new URL(response.url()).pathname));
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
  }

  async open(address: string) {
    await this.page.goto(address);
  }

  /** A visible button, tab, link or other control with this name; any visible text where none has it. */
  control(name: string | RegExp): Locator {
    const roles = ['button', 'tab', 'link', 'menuitem', 'checkbox', 'radio', 'switch'] as const;
    const exact = typeof name === 'string';
    const [first, ...others] = roles.map((role) => this.page.getByRole(role, { name, exact }));
    const controls = others.reduce((all, one) => all.or(one), first as Locator);
    return controls.or(this.page.getByText(name, { exact })).filter({ visible: true }).first();
  }

  field(name: string | RegExp): Locator {
    return this.page.getByLabel(name).or(this.page.getByPlaceholder(name)).filter({ visible: true }).first();
  }

  async press(name: string | RegExp) {
    await this.control(name).click();
  }

  /** Keeps the finger on it, which marks the rows of most lists. */
  async hold(name: string | RegExp) {
    await this.control(name).click({ delay: 700 });
  }

  /**
   * Presses a button of a sheet or dialog, where the screen below has one of the same name. With `about` only those count
   * that hold this text: a menu that is just leaving is a dialog too.
   */
  async pressInDialog(name: string | RegExp, about?: string | RegExp) {
    const dialogs = this.page.getByRole('dialog').filter({ hasText: about });
    // The one in front is the last one.
    await dialogs
      .getByRole('button', { name, exact: typeof name === 'string' })
      .last()
      .click();
  }

  /** Answers the question of a dialog. */
  async answer(button: string) {
    await this.pressInDialog(button, /Do you want to|Are you sure/);
  }

  async type(field: string | RegExp, text: string) {
    await this.field(field).fill(text);
  }

  async search(text: string) {
    await this.type(/^Search$/, text);
    await this.page.keyboard.press('Enter');
  }

  /** Chooses a file, or else a photo, in the window that the button opens. */
  async pickFile(button: string, file: File = photo) {
    const chooser = this.page.waitForEvent('filechooser');
    await this.press(button);
    await (await chooser).setFiles(file);
  }

  /** Waits until the text can be read. */
  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  /** Waits until the text can't be read any more. */
  async missesNow(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' });
  }

  /** Reads on in a long list until the text comes into view. Rows that are only drawn ahead may vanish again. */
  async scrollTo(text: string) {
    const { width, height } = this.page.viewportSize() as { width: number; height: number };
    await this.page.mouse.move(width / 2, height / 2);
    const end = Date.now() + 15_000;
    for (;;) {
      const place = await this.page
        .getByText(text)
        .filter({ visible: true })
        .first()
        .boundingBox({ timeout: 100 })
        .catch(() => null);
      if (place && place.y > 0 && place.y < height) return;
      if (Date.now() > end) throw new Error(`No end of the list shows "${text}"`);
      await this.page.mouse.wheel(0, height / 2);
      await this.page.waitForTimeout(100);
    }
  }

  /** Drags with a finger, which browsers handle apart: the wheel scrolls where no finger can. */
  async swipe(from: string | RegExp, { x = 0, y = 0 }: { x?: number; y?: number }) {
    await this.control(from).scrollIntoViewIfNeeded();
    const place = await this.control(from).boundingBox();
    if (!place) throw new Error(`"${from}" can't be touched`);
    const [left, top] = [place.x + place.width / 2, place.y + place.height / 2];
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', [{ x: left, y: top }]);
    for (let part = 0.1; part < 1.05; part += 0.1) {
      await touch('touchMove', [{ x: left + x * part, y: top + y * part }]);
      await this.page.waitForTimeout(16);
    }
    await touch('touchEnd', []);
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

  /** Presses "OK" until no message is left. One may still be on its way. */
  async dismissMessages() {
    const message = this.page.getByRole('alertdialog').filter({ visible: true });
    await message
      .first()
      .waitFor({ timeout: 2000 })
      .catch(() => {});
    while (await message.count()) {
      await this.press('OK');
      // The next one of the queue follows the one before.
      await this.page.waitForTimeout(300);
    }
  }

  /** Closes the app and opens it again. */
  async restart() {
    // Lists and settings reach the device's storage half a second after they were loaded.
    await this.page.waitForTimeout(700);
    await this.page.reload();
  }

  /** Takes the network away. What the page has loaded so far stays on the device, and nothing else. */
  async cutNetwork() {
    await this.page.route(
      (address) => !address.pathname.startsWith('/server/'),
      (route) => {
        const { pathname } = new URL(route.request().url());
        if (!this.loaded.has(pathname)) return route.abort('internetdisconnected');
        return route.fulfill({ path: fileFor(builtApp, pathname) });
      },
    );
    // A page that loads is online for a moment, however busy the machine; a phone in the barn isn't.
    await this.page.route('**/server/**', (route) => route.abort('internetdisconnected'));
    await this.page.addInitScript(
      `if (sessionStorage.isCut) Object.defineProperty(navigator, 'onLine', { get: () => !sessionStorage.isCut })`,
    );
    await this.page.evaluate(`sessionStorage.isCut = 'yes'`);
    await this.page.context().setOffline(true);
  }

  async restoreNetwork() {
    await this.page.evaluate(`delete sessionStorage.isCut`);
    await this.page.unrouteAll();
    await this.page.context().setOffline(false);
    // Chromium doesn't tell a page that was loaded while the network was cut.
    await this.page.evaluate(`dispatchEvent(new Event('online'))`);
  }

  /** Puts a text into the app's storage on the device. */
  async store(key: string, text: string) {
    await this.page.evaluate(`localStorage.setItem(${JSON.stringify(key)}, ${JSON.stringify(text)})`);
  }

  /** Leaves no room in the browser's simple storage. */
  async fillStorage() {
    await this.page.evaluate(`for (let size = 2 ** 23; size >= 1; size /= 2) {
      try {
        localStorage.setItem('filler ' + size, 'x'.repeat(size));
      } catch {}
    }`);
  }

  /** All that the app keeps on the device, as one text. */
  async stored(): Promise<string> {
    // It gets there half a second after it was loaded.
    await this.page.waitForTimeout(700);
    return this.page.evaluate(`new Promise((resolve, reject) => {
      const opening = indexedDB.open('quillmere');
      opening.onerror = reject;
      opening.onsuccess = () => {
        const reading = opening.result.transaction('entries').objectStore('entries').getAll();
        reading.onsuccess = () => resolve([...Object.values(localStorage), ...reading.result].join());
      };
    })`);
  }
}
