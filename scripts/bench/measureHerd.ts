import type { Request } from 'playwright-core';

import { herdRows, type Stage } from './herdRows';
import { median } from './median';
import { openRabbitry } from './openRabbitry';
import { PageMeter } from './PageMeter';

const runs = 3;
const weakLine = { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 };

/** The median of each row with so many breeders. */
async function measureRows(folder: string, breeders: number) {
  const opened = await openRabbitry(folder, breeders);
  const { visitor, tools } = opened;
  visitor.page.setDefaultTimeout(120_000);
  const meter = await PageMeter.on(visitor.page, tools);

  // The server knows when it has answered, not when the last byte has crossed a weak line.
  const underWay = new Set<Request>();
  visitor.page.on('request', (request) => underWay.add(request));
  visitor.page.on('requestfinished', (request) => underWay.delete(request));
  visitor.page.on('requestfailed', (request) => underWay.delete(request));

  async function rest() {
    for (let [calm, before] = [0, 0]; calm < 4;) {
      await visitor.pause(500);
      const busy = await meter.busy();
      const isCalm = busy - before < 50 && underWay.size === 0;
      [calm, before] = [isCalm ? calm + 1 : 0, busy];
    }
  }

  const stage: Stage = { ...opened, meter, rest };
  const results = herdRows.map((): number[] => []);
  // The first round fetches the scripts.
  for (let run = 0; run <= runs; run++) {
    if (run === 1) {
      await tools.send('Emulation.setCPUThrottlingRate', { rate: 6 });
      await tools.send('Network.emulateNetworkConditions', weakLine);
    }
    for (const [index, row] of herdRows.entries()) {
      await row.prepare?.(stage);
      await rest();
      const value = await row.measure(stage);
      if (run > 0) results[index]?.push(value);
    }
  }
  await opened.close();
  return results.map(median);
}

/** What becomes of the app's speed when a rabbitry grows, on a slow phone and a weak line. */
export async function measureHerd(folder: string) {
  const few = await measureRows(folder, 60);
  const many = await measureRows(folder, 5000);
  return herdRows.map((row, index) => ({ ...row, value: many[index] ?? NaN, base: few[index] ?? NaN }));
}
