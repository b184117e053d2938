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

/**
 * Tells when the text has been painted: a frame that begins with it on the page is, once the next task runs. Only what
 * is visible counts in `innerText`. (A text, since the names that tsx gives to functions don't exist in the page.)
 */
const watchFor = (text: string) => `
  requestAnimationFrame(function look() {
    const isThere = document.getElementById('root')?.innerText.includes(${JSON.stringify(text)});
    if (!isThere) return requestAnimationFrame(look);
    scheduler.postTask(() => tellPainted(String(performance.now())), { priority: 'user-blocking' });
  });`;

/** Opens the app once, up to the text that its first screen shows. */
export async function measureStart(context: BrowserContext, address: string, text: string): Promise<Start> {
  const page = await context.newPage();
  // A phone has about a quarter of the power of the machine that measures.
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(watchFor(text));
  // The page tells it by itself: to ask would run a large script of the testing library in the middle of the start.
  await tools.send('Runtime.enable');
  await tools.send('Runtime.addBinding', { name: 'tellPainted' });
  const told = new Promise<number>((resolve) =>
    tools.once('Runtime.bindingCalled', ({ payload }) => resolve(Number(payload))),
  );
  await page.goto(address);
  const painted = await told;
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
    painted,
    script: sizes.reduce((sum, size) => sum + size, 0),
    memory: usedSize,
  };
  await page.close();
  return start;
}
