import fs from 'node:fs';
import path from 'node:path';
import type { Locator, Page } from 'playwright-core';

import { fileFor } from '../../scripts/site';
import { holdBeforeBrowser } from './holdBeforeBrowser';
import { type Account, type PickedFile, type SavedFile, Visitor } from './Visitor';

/** What `npm run build` has made for browsers. */
export const builtApp = path.resolve(__dirname, '../../dist/web');

const photo = path.resolve(__dirname, '../../server/demo/pictures/media/breeders/blue.jpg');
const roles = ['button', 'tab', 'link', 'menuitem', 'checkbox', 'radio', 'switch'] as const;

type Name = string | RegExp;

/** A visitor with a browser. Screens that are covered by others stay in the page, but can't be seen. */
export class PageVisitor extends Visitor {
  /** The files that the browser has kept. */
  private readonly loaded = new Set<string>();

  constructor(
    readonly page: Page,
    account: Account,
  ) {
    super(account);
    page.on('console', (message) => {
      this.console.push(`${message.type()}: ${message.text()}`);
      // The browser reports each refused request as an error, wanted or not.
      const isRequest = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !isRequest) this.errors.push(message.text());
    });
    page.on('response', (response) => this.loaded.add(new URL(response.url()).pathname));
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
  }

  private controls(name: Name): Locator {
    const exact = typeof name === 'string';
    const [first, ...others] = roles.map((role) => this.page.getByRole(role, { name, exact }));
    const controls = others.reduce((all, one) => all.or(one), first as Locator);
    return controls.or(this.page.getByText(name, { exact })).filter({ visible: true });
  }

  control(name: Name) {
    return this.controls(name).first();
  }

  field(name: Name, place: Page | Locator = this.page) {
    const fields = place.getByLabel(name).and(place.locator('input, textarea'));
    return fields.or(place.getByPlaceholder(name)).filter({ visible: true }).first();
  }

  picture(name: Name) {
    return this.page.getByRole('img', { name }).filter({ visible: true }).first();
  }

  countDrawn(text: RegExp) {
    return this.page.getByText(text).count();
  }

  async press(name: Name) {
    await this.control(name).click();
  }

  async pressLast(name: string) {
    await this.controls(name).last().click();
  }

  async hold(name: Name) {
    await this.control(name).click({ delay: 700 });
  }

  async choose(option: Name) {
    const exact = typeof option === 'string';
    await this.page.getByRole('radio', { name: option, exact }).filter({ visible: true }).first().click();
  }

  /** The sheet or dialog in front. It is there before the browser calls it a dialog. */
  private get front() {
    return this.page.locator('[aria-modal]').last();
  }

  async pressInDialog(name: Name, about?: Name) {
    const buttons = this.front
      .filter({ hasText: about })
      .getByRole('button', { name, exact: typeof name === 'string' });
    await buttons.last().click();
  }

  openedAddresses() {
    const others = this.page
      .context()
      .pages()
      .filter((page) => page !== this.page);
    return others.map((page) => page.url());
  }

  async goBack() {
    await this.backLeads('on in the app');
    await this.page.goBack({ waitUntil: 'commit' });
  }

  /**
   * Waits until Back would leave the app, or stay in it, but doesn't go back. After each Back the app returns to the
   * last entry of the browser's history, and another Back before that would be lost.
   */
  async backLeads(where: 'out of the app' | 'on in the app') {
    const isReady = {
      'out of the app': 'navigation.currentEntry.index === 0',
      'on in the app': 'navigation.canGoBack && !navigation.canGoForward',
    }[where];
    const end = Date.now() + 15_000;
    while (!(await this.page.evaluate(isReady))) {
      if (Date.now() > end) throw new Error(`Back doesn't lead ${where}`);
      await this.pause(50);
    }
  }

  async type(field: Name, text: string) {
    await this.field(field).fill(text);
  }

  async typeInDialog(field: Name, text: string) {
    await this.field(field, this.front).fill(text);
  }

  async pressEnter() {
    await this.page.keyboard.press('Enter');
  }

  async sees(text: Name) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  async missesNow(text: Name) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' });
  }

  /** Rows that are only drawn ahead may vanish again, so the text must have come into view. */
  async scrollTo(text: string) {
    const { width, height } = this.page.viewportSize() as { width: number; height: number };
    await this.page.mouse.move(width / 2, height / 2);
    const found = this.page.getByText(text).filter({ visible: true }).first();
    const end = Date.now() + 15_000;
    for (;;) {
      const place = (await found.count())
        ? await found.boundingBox({ timeout: 1000 }).catch(() => null)
        : null;
      if (place && place.y > 0 && place.y < height) return;
      if (Date.now() > end) throw new Error(`No end of the list shows "${text}"`);
      await this.page.mouse.wheel(0, height / 2);
      // A busy page draws its rows later, and scrolling on before that would pass them.
      await this.page.evaluate(
        () =>
          new Promise<void>((draw) =>
            setTimeout(() => requestIdleCallback(() => draw(), { timeout: 1000 }), 100),
          ),
      );
    }
  }

  /** Drags with a finger, which browsers handle apart: the wheel scrolls where no finger can. */
  async swipe(from: Name, { x = 0, y = 0 }: { x?: number; y?: number }) {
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
      await this.pause(16);
    }
    await touch('touchEnd', []);
  }

  hasMessage() {
    return this.page.getByRole('alertdialog').filter({ visible: true }).first().isVisible();
  }

  async pickFile(button: string, file?: PickedFile) {
    const chooser = this.page.waitForEvent('filechooser');
    await this.press(button);
    await (await chooser).setFiles(file ?? photo);
  }

  async savedFile(steps: () => Promise<void>): Promise<SavedFile> {
    const [download] = await Promise.all([this.page.waitForEvent('download'), steps()]);
    return { name: download.suggestedFilename(), bytes: fs.readFileSync(await download.path()) };
  }

  async holdBeforeCamera(text: string) {
    await holdBeforeBrowser(this.page, text);
  }

  async restart() {
    await this.settle();
    // A window that has just closed goes back in the browser's history, which cancels a reload. So it is tried twice.
    await this.page.reload().catch(() => this.page.reload());
  }

  protected async tellState(state: 'background' | 'active') {
    await this.page.evaluate(
      (visibilityState) => {
        Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
        document.dispatchEvent(new Event('visibilitychange'));
      },
      state === 'active' ? 'visible' : 'hidden',
    );
  }

  /** What the page has loaded so far stays on the device, and nothing else. */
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
    // Chromium sends no "online" event to a page that was loaded while the network was cut.
    await this.page.evaluate(`dispatchEvent(new Event('online'))`);
  }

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

  protected async readStorage(): Promise<string> {
    return this.page.evaluate(`new Promise((resolve, reject) => {
      const opening = indexedDB.open('quillmere');
      opening.onerror = reject;
      opening.onsuccess = () => {
        const reading = opening.result.transaction('entries').objectStore('entries').getAll();
        reading.onsuccess = () => resolve([...Object.values(localStorage), ...reading.result].join());
      };
    })`);
  }

  async cookies() {
    return (await this.page.context().cookies()).map(({ name }) => name);
  }

  async clearCookies() {
    await this.page.context().clearCookies();
  }

  async pause(milliseconds: number) {
    await this.page.waitForTimeout(milliseconds);
  }
}
