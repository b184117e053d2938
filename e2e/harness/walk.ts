import fs from 'node:fs';
import path from 'node:path';
import { after, test } from 'node:test';
import { chromium, type Browser } from 'playwright-core';

import { openSite } from '../../scripts/site';
import { createRabbitry, type Rabbitry } from '../../server/handler';
import { installedBrowser, phone, tablet } from './browser';
import { builtApp, Visitor } from './Visitor';

const sizes = { phone, tablet };

type Options = {
  size?: keyof typeof sizes;
  /** Begin as a visitor who has signed in to the demo rabbitry. */
  isSignedIn?: boolean;
  /** Errors in the console that belong to the walk. */
  expectedErrors?: RegExp;
};

export type Walk = {
  visitor: Visitor;
  rabbitry: Rabbitry;
  /** What was sent so far with the requests that end so, such as "POST admin/litters" or "/archive", or that fit. */
  sent: (request: string | RegExp) => Rabbitry['requests'][number]['body'][];
};

const pictures = path.resolve(__dirname, '../pictures');

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

/** A walk through the built app in a browser of its own, with a rabbitry of its own. */
export function walk(name: string, steps: (walk: Walk) => Promise<void>, options: Options = {}) {
  test(name, { timeout: 180_000 }, async () => {
    try {
      await take(name, steps, options);
    } catch (error) {
      // A machine that is shared may stop for seconds. A fault of the app stops the second try as well.
      if (!process.env.CI) throw error;
      console.error(error, '\nOnce more ...');
      await take(name, steps, options);
    }
  });
}

async function take(name: string, steps: (walk: Walk) => Promise<void>, options: Options) {
  browser ??= chromium.launch(installedBrowser);
  const context = await (await browser).newContext(sizes[options.size ?? 'phone']);
  const rabbitry = createRabbitry({ log: () => {} });
  const site = await openSite(builtApp, rabbitry);
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  const visitor = new Visitor(page, rabbitry.demoAccount);
  const file = path.join(pictures, `${name.replace(/\W+/g, '-')}.png`);
  try {
    await visitor.open(site.address);
    if (options.isSignedIn) await visitor.signIn();
    await steps({ visitor, rabbitry, sent: (request) => bodiesOf(rabbitry, request) });
    const errors = visitor.errors.filter((text) => !options.expectedErrors?.test(text));
    if (errors.length > 0) throw new Error(`Errors in the console:\n${errors.join('\n')}`);
    if (process.env.PICTURES) await page.screenshot({ path: file });
  } catch (error) {
    fs.mkdirSync(pictures, { recursive: true });
    await page.screenshot({ path: file }).catch(() => {});
    console.error(
      `${name}\nPicture: ${path.relative(process.cwd(), file)}\nConsole:\n${visitor.console.slice(-20).join('\n')}`,
    );
    throw error;
  } finally {
    await context.close();
    await site.close();
  }
}

function bodiesOf({ requests }: Rabbitry, wanted: string | RegExp) {
  const isWanted = (request: string) =>
    typeof wanted === 'string' ? request.endsWith(wanted) : wanted.test(request);
  return requests.filter(({ method, path }) => isWanted(`${method} ${path}`)).map(({ body }) => body);
}
