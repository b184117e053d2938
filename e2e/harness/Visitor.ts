import type { Locator, Page } from 'playwright-core';

type Account = { email: string; password: string };

/**
 * Finds things as a person does, by what they read and hear. Screens that are covered by others stay in the
 * page, so only what is visible counts.
 */
export class Visitor {
  /** Everything that the app wrote to the console. */
  readonly console: string[] = [];
  readonly errors: string[] = [];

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
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
  }

  async open(address = '/') {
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

  async type(field: string | RegExp, text: string) {
    await this.field(field).fill(text);
  }

  /** Waits until the text can be read. */
  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  /** Waits until the text can't be read any more. */
  async missesNow(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' });
  }

  async signIn({ email, password }: Account = this.account) {
    await this.type(/e-?mail/i, email);
    await this.type(/password/i, password);
    await this.press(/^(log|sign) in$/i);
  }

  async cutNetwork() {
    await this.page.context().setOffline(true);
  }

  async restoreNetwork() {
    await this.page.context().setOffline(false);
  }
}
