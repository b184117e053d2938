import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright-core';

import { installedBrowser, phone } from '../../e2e/harness/browser';
import { PageVisitor } from '../../e2e/harness/PageVisitor';
import { createRabbitry } from '../../server/handler';
import { openSite } from '../site';

const profiles = fs.mkdtempSync(path.join(os.tmpdir(), 'quillmere-bench-'));
process.on('exit', () => fs.rmSync(profiles, { recursive: true, force: true }));

/** A browser that keeps what it has loaded and compiled, as that of a breeder does. */
export const openProfile = (name: string) =>
  chromium.launchPersistentContext(path.join(profiles, name), { ...installedBrowser, ...phone });

/** The app of somebody who has signed in to a rabbitry of this size, with all lists on the device. */
export async function openRabbitry(folder: string, breeders?: number) {
  const rabbitry = createRabbitry({ breeders, log: () => {} });
  const site = await openSite(folder, rabbitry);
  const context = await openProfile(`${breeders} breeders`);
  const page = await context.newPage();
  const visitor = new PageVisitor(page, rabbitry.demoAccount);
  await page.goto(site.address);
  await visitor.signIn();
  // The lists that a sign-in fetches are written behind.
  await page.waitForTimeout(3000);
  return {
    rabbitry,
    visitor,
    context,
    address: site.address,
    tools: await context.newCDPSession(page),
    async close() {
      await context.close();
      await site.close();
    },
  };
}
