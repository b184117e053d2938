/*
 * Walks the built app in a real browser at several window sizes, and leaves a picture of each
 * screen it reaches and a list of findings per size in `dist/look`. `tour` opens one browser and
 * one site for the whole run; `visit` signs in once per size and adds up what `audit` finds;
 * `openScreen` follows the presses that lead to a screen. The words of the command line narrow
 * down both sizes and screens.
 */
import fs from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';

import { installedBrowser } from '../../e2e/harness/browser';
import { builtApp, PageVisitor } from '../../e2e/harness/PageVisitor';
import { createRabbitry } from '../../server/handler';
import { openSite } from '../site';
import { audit, type Audit } from './audit';
import { screens } from './screens';

const sizes = {
  phone: { width: 390, height: 844 },
  'small-phone': { width: 320, height: 568 },
  tablet: { width: 1024, height: 768 },
};

const folder = path.resolve(__dirname, '../../dist/look');
const words = process.argv.slice(2);
/**
 * A word that is exactly the name of a size picks that size, and any other is part of a screen's
 * name: `phone Breeders` gives ['phone'] and ['Breeders']. An empty list means no limit.
 */
const wantedSizes = words.filter((word) => word in sizes);
const wanted = words.filter((word) => !(word in sizes));

async function openScreen(visitor: PageVisitor, way: (string | RegExp)[]) {
  // Each way in `screens` starts at the dashboard, so whatever the last screen left open has to go
  // first.
  await visitor.page.reload();
  await visitor.sees('Dashboard');
  for (const step of way) {
    // 'hold Rex' gives 'Rex' to hold; a pattern, or a text without that start, leaves `held`
    // undefined and is pressed.
    const [, held] = (typeof step === 'string' && /^hold (.*)/.exec(step)) || [];
    await (held ? visitor.hold(held) : visitor.press(step));
  }
  // Pictures, fonts and whatever slides in.
  await visitor.page.waitForTimeout(1200);
}

async function visit(visitor: PageVisitor, address: string, size: string) {
  const total: Audit = { texts: 0, faint: [], controls: 0, small: [], robbed: [], cut: [] };
  await visitor.page.goto(address);
  await visitor.signIn();
  for (const [name, way] of Object.entries(screens)) {
    if (wanted.length && !wanted.some((part) => name.toLowerCase().includes(part.toLowerCase()))) continue;
    try {
      await openScreen(visitor, way);
    } catch (error) {
      // A screen that fails adds nothing to the totals, and the tour goes on with the next.
      console.log(`${size}: ${name} was not reached: ${(error as Error).message.split('\n')[0]}`);
      continue;
    }
    // Names that differ only in their signs would share one picture: 'Kits: new' and 'Kits, new'
    // both become 'Kits-new'.
    await visitor.page.screenshot({ path: path.join(folder, `${name.replace(/\W+/g, '-')}.${size}.png`) });
    const found = (await visitor.page.evaluate(audit)) as Audit;
    total.texts += found.texts;
    total.controls += found.controls;
    for (const kind of ['faint', 'small', 'robbed', 'cut'] as const)
      total[kind].push(...found[kind].map((line) => `${name}: ${line}`));
  }
  return total;
}

async function tour() {
  fs.mkdirSync(folder, { recursive: true });
  if (words.length === 0)
    console.log(
      'All screens at three sizes take over five minutes. For less: npm run look -- phone Breeders',
    );
  const browser = await chromium.launch(installedBrowser);
  const rabbitry = createRabbitry({ log: () => {} });
  const site = await openSite(builtApp, rabbitry);
  for (const [size, viewport] of Object.entries(sizes)) {
    if (wantedSizes.length && !wantedSizes.includes(size)) continue;
    // A context has its own storage, so every size starts signed out.
    const context = await browser.newContext({ viewport, hasTouch: true, isMobile: true });
    const page = await context.newPage();
    page.setDefaultTimeout(8000);
    const found = await visit(new PageVisitor(page, rabbitry.demoAccount), site.address, size);
    fs.writeFileSync(path.join(folder, `${size}.json`), JSON.stringify(found, null, 1));
    console.log(
      `${size}: ${found.faint.length} of ${found.texts} texts below 4.5 to 1, ` +
        `${found.small.length} of ${found.controls} controls below 44 points, ` +
        `${found.robbed.length} pressed by their neighbour, ${found.cut.length} texts cut off`,
    );
    await context.close();
  }
  await browser.close();
  await site.close();
  console.log(`Pictures and lists: ${path.relative(process.cwd(), folder)}`);
}

// Browser and site may still be open after a failure and would keep the process alive, so it is
// ended outright.
tour().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
