import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright-core';

import { installedBrowser, phone } from '../../e2e/harness/browser';
import { Visitor } from '../../e2e/harness/Visitor';
import { createRabbitry } from '../../server/handler';
import { openSite } from '../site';
import { measureStart, type Start } from './measureStart';

const runs = 9;
/** Browsers keep the compiled script of a page that has been opened a few times, as breeders do. */
const warmUps = 4;
/** Stands on the tab bar. */
const firstScreen = 'Tasks';
const [, , emptyFolder = '', appFolder = ''] = process.argv;

function median(starts: Start[], member: keyof Start) {
  const values = starts.map((start) => start[member]).sort((a, b) => a - b);
  return values[Math.floor(values.length / 2)] ?? NaN;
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

  const visitor = new Visitor(await app.newPage(), rabbitry.demoAccount);
  await visitor.open(appSite.address);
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
    const base = median(emptyStarts.slice(warmUps), member);
    const value = median(appStarts.slice(warmUps), member);
    const amounts = `${(value / unit).toFixed(0)} ${unitName} against ${(base / unit).toFixed(0)} ${unitName}`;
    console.log(`${name.padEnd(22)}${(value / base).toFixed(2)} times  (${amounts})`);
  }
}

report().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
