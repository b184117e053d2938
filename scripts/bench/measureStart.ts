import type { BrowserContext } from 'playwright-core';

export type Start = {
  /** Milliseconds from the request of the page until anything was painted, such as the start picture. */
  firstPaint: number;
  /** The same until the text was painted. */
  painted: number;
  /** Bytes of the scripts that were loaded. */
  script: number;
  /** Bytes of memory that the page holds once it is at rest. */
  memory: number;
};

type Probe = { paintedAt?: number };

/**
 * Notes when the text has been painted: the frame that holds it is, once the next task runs. Only what is visible
 * counts in `innerText`. (A text, since the names that tsx gives to functions don't exist in the page.)
 */
const watchFor = (text: string) => `
  requestAnimationFrame(function look() {
    const isThere = document.getElementById('root')?.innerText.includes(${JSON.stringify(text)});
    if (!isThere) return requestAnimationFrame(look);
    requestAnimationFrame(() => setTimeout(() => (window.paintedAt = performance.now())));
  });`;

/** Opens the app once, up to the text that its first screen shows. */
export async function measureStart(context: BrowserContext, address: string, text: string): Promise<Start> {
  const page = await context.newPage();
  // A phone has about a quarter of the power of the machine that measures.
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(watchFor(text));
  await page.goto(address);
  const painted = await page.waitForFunction(() => (window as Probe).paintedAt);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.waitForTimeout(500);
  const firstPaint = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  );
  const sizes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js'))
      .map((entry) => (entry as PerformanceResourceTiming).decodedBodySize),
  );
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  const start = {
    firstPaint: firstPaint ?? NaN,
    painted: (await painted.jsonValue()) ?? NaN,
    script: sizes.reduce((sum, size) => sum + size, 0),
    memory: usedSize,
  };
  await page.close();
  return start;
}
