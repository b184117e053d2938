import fs from 'node:fs';
import path from 'node:path';
import { after, test } from 'node:test';
import { type Browser, chromium } from 'playwright-core';

import { openSite } from '../../scripts/site';
import { installedBrowser, phone, tablet } from './browser';
import type { Device } from './Device';
import { builtApp, PageVisitor } from './PageVisitor';

const pictures = path.resolve(__dirname, '../pictures');

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

/** A page of a real browser. Jest finds `thisDevice.native.ts` in place of this file. */
export const thisDevice: Device = {
  isBrowser: true,
  test: (name, steps) => void test(name, { timeout: 180_000 }, steps),

  async open(rabbitry, size) {
    browser ??= chromium.launch(installedBrowser);
    const context = await (await browser).newContext({ phone, tablet }[size]);
    const site = await openSite(builtApp, rabbitry);
    // Nothing outside is there, as in any barn; a page that is opened beside the app still has its address.
    await context.route(
      (address) => address.origin !== site.address,
      (route) => route.fulfill({ contentType: 'text/html', body: '' }),
    );
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    const visitor = new PageVisitor(page, rabbitry.demoAccount);
    await page.goto(site.address);
    return {
      visitor,
      async keepPicture(name) {
        const file = path.join(pictures, `${name.replace(/\W+/g, '-')}.png`);
        fs.mkdirSync(pictures, { recursive: true });
        await page.screenshot({ path: file }).catch(() => {});
        return path.relative(process.cwd(), file);
      },
      async close() {
        await context.close();
        await site.close();
      },
    };
  },
};
