import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright-core';

import { installedBrowser, phone } from '../../e2e/harness/browser';
import { PageVisitor } from '../../e2e/harness/PageVisitor';
import { createRabbitry } from '../../server/handler';
import { openSite } from '../site';
import { measureLists } from './measureLists';
import { measureStart, type Start } from './measureStart';
import { median } from './median';

const runs = 21;
/** Browsers keep the compiled script of a page that has been opened a few times, as breeders do. */
const warmUps = 4;
/** Stands on the tab bar. */
const firstScreen = 'Tasks';
const [, , emptyFolder = '', appFolder = ''] = process.argv;

function print(name: string, value: number, base: number, unit: string) {
  const amounts = `${value.toFixed(0)} ${unit} against ${base.toFixed(0)} ${unit}`;
  console.log(`${name.padEnd(22)}${(value / base).toFixed(2)} times  (${amounts})`);
}

async function report() {
  const profiles = fs.mkdtempSync(path.join(os.tmpdir(), 'quillmere-bench-'));
  process.on('exit', () => fs.rmSync(profiles, { recursive: true, force: true }));
  const openProfile = (name: string) =>
    chromium.launchPersistentContext(path.join(profiles, name), { ...installedBrowser, ...phone });

  const rabbitry = createRabbitry({ log: () => {} });
  const emptySite = await openSite(emptyFolder, null);
  const appSite = await openSite(appFolder, rabbitry);
  const [empty, app] = [await openProfile('empty'), await openProfile('app')];

  const visitor = new PageVisitor(await app.newPage(), rabbitry.demoAccount);
  await visitor.page.goto(appSite.address);
  await visitor.signIn();
  await visitor.sees(firstScreen);
  // The lists that a sign-in fetches are written behind.
  await visitor.page.waitForTimeout(2000);
  await visitor.page.close();

  // In turns, so that a busy moment of the machine slows down both.
  const [emptyStarts, appStarts]: [Start[], Start[]] = [[], []];
  for (let run = 0; run < warmUps + runs; run++) {
    emptyStarts.push(await measureStart(empty, emptySite.address, 'Nothing here'));
    appStarts.push(await measureStart(app, appSite.address, firstScreen));
  }
  await Promise.all([empty.close(), app.close()]);
  await Promise.all([emptySite.close(), appSite.close()]);

  const rows = [
    ['First paint', 'firstPaint', 1, 'ms'],
    ['First screen', 'painted', 1, 'ms'],
    ['Script', 'script', 1024, 'KB'],
    ['Memory', 'memory', 1024 * 1024, 'MB'],
  ] as const;
  console.log(`\nA signed-in start against an empty Expo app, medians of ${runs}:`);
  for (const [name, member, unit, unitName] of rows) {
    const medianOf = (starts: Start[]) => median(starts.slice(warmUps).map((start) => start[member])) / unit;
    print(name, medianOf(appStarts), medianOf(emptyStarts), unitName);
  }

  const browser = await chromium.launch(installedBrowser);
  const lists = await measureLists(browser, appFolder);
  await browser.close();
  console.log(
    '\nThe end of a list of 2,000 breeders against its beginning, and pickers over 5,000 against 60:',
  );
  for (const { name, value, base, unit } of lists) print(name, value, base, unit);
}

report().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
