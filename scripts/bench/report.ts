import { phone, startBrowser } from '../../e2e/harness/browser';
import { Visitor } from '../../e2e/harness/Visitor';
import { createRabbitry } from '../../server/handler';
import { openSite } from '../site';
import { measureStart, type Start } from './measureStart';

const runs = 7;
const [, , emptyFolder = '', appFolder = ''] = process.argv;

function median(starts: Start[], member: keyof Start) {
  const values = starts.map((start) => start[member]).sort((a, b) => a - b);
  return values[Math.floor(values.length / 2)] ?? NaN;
}

async function report() {
  const browser = await startBrowser();
  const rabbitry = createRabbitry({ log: () => {} });
  const emptySite = await openSite(emptyFolder, null);
  const appSite = await openSite(appFolder, rabbitry);
  try {
    const [empty, app] = [await browser.newContext(phone), await browser.newContext(phone)];
    const visitor = new Visitor(await app.newPage(), rabbitry.demoAccount);
    await visitor.open(appSite.address);
    await visitor.signIn();
    await visitor.sees('Schedule');
    await visitor.page.close();

    // In turns, so that a busy moment of the machine slows down both.
    const [emptyStarts, appStarts]: [Start[], Start[]] = [[], []];
    for (let run = 0; run < runs; run++) {
      emptyStarts.push(await measureStart(empty, emptySite.address, 'Nothing here'));
      appStarts.push(await measureStart(app, appSite.address, 'Schedule'));
    }
    const rows = [
      ['First painted screen', 'painted', 1, 'ms'],
      ['Script', 'script', 1024, 'KB'],
      ['Memory', 'memory', 1024 * 1024, 'MB'],
    ] as const;
    console.log(`\nA signed-in start against an empty Expo app, medians of ${runs}:`);
    for (const [name, member, unit, unitName] of rows) {
      const [base, value] = [median(emptyStarts, member), median(appStarts, member)];
      const amounts = `${(value / unit).toFixed(0)} ${unitName} against ${(base / unit).toFixed(0)} ${unitName}`;
      console.log(`${name.padEnd(22)}${(value / base).toFixed(2)} times  (${amounts})`);
    }
  } finally {
    await browser.close();
    await Promise.all([emptySite.close(), appSite.close()]);
  }
}

report().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
