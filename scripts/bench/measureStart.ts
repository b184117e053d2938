import type { BrowserContext } from 'playwright-core';

export type Start = {
  /** Milliseconds from the request of the page until the text was painted. */
  painted: number;
  /** Bytes of the scripts that were loaded. */
  script: number;
  /** Bytes of memory that the page holds once it is at rest. */
  memory: number;
};

type Probe = { paintedAt?: number };

function watchFor(text: string) {
  const probe = window as Probe;
  function look() {
    // Only what is visible counts in `innerText`.
    const isThere = document.getElementById('root')?.innerText.includes(text);
    if (!isThere) return requestAnimationFrame(look);
    // The frame that holds the text is painted when the next task runs.
    return requestAnimationFrame(() => setTimeout(() => (probe.paintedAt = performance.now())));
  }
  requestAnimationFrame(look);
}

/** Opens the app once, up to the text that its first screen shows. */
export async function measureStart(context: BrowserContext, address: string, text: string): Promise<Start> {
  const page = await context.newPage();
  // A phone has about a quarter of the power of the machine that measures.
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(watchFor, text);
  await page.goto(address);
  const painted = await page.waitForFunction(() => (window as Probe).paintedAt);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.waitForTimeout(500);
  const sizes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js'))
      .map((entry) => (entry as PerformanceResourceTiming).decodedBodySize),
  );
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  const start = {
    painted: (await painted.jsonValue()) ?? NaN,
    script: sizes.reduce((sum, size) => sum + size, 0),
    memory: usedSize,
  };
  await page.close();
  return start;
}
