import type { CDPSession, Page } from 'playwright-core';

type Probe = { longest: number; written: number };

/** Takes note of the longest task, and of the length of the texts that the page gives to the device. */
const probe = `
  window.longest = window.written = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) window.longest = Math.max(window.longest, duration);
  }).observe({ type: 'longtask' });
  for (const [place, name, text] of [[Storage.prototype, 'setItem', 1], [IDBObjectStore.prototype, 'put', 0]]) {
    const write = place[name];
    place[name] = function (...given) {
      window.written += String(given[text]).length;
      return write.apply(this, given);
    };
  }`;

/** Reads what the page's main thread does, on which it also draws and scrolls. */
export class PageMeter {
  private constructor(
    private readonly page: Page,
    private readonly tools: CDPSession,
  ) {}

  static async on(page: Page, tools: CDPSession) {
    await tools.send('Performance.enable');
    await page.addInitScript(probe);
    await page.evaluate(probe);
    return new PageMeter(page, tools);
  }

  /** Milliseconds that the main thread has worked since the page was loaded. */
  async busy() {
    const { metrics } = await this.tools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  }

  /** Milliseconds of work that a step gives to a device with a quarter of this machine's power. */
  async workOf(step: () => Promise<unknown>) {
    await this.tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const before = await this.busy();
    await step();
    // What the step has set off is part of it.
    await this.page.waitForTimeout(250);
    const work = (await this.busy()) - before;
    await this.tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return work;
  }

  /** The longest time since it was last asked in which nothing else could be done, such as drawing a frame. */
  longestTask() {
    return this.page.evaluate(() => {
      const page = window as unknown as Probe;
      const { longest } = page;
      page.longest = 0;
      return longest;
    });
  }

  /** What this page has written to the device so far. */
  async megabytesWritten() {
    return (await this.page.evaluate(() => (window as unknown as Probe).written)) / 1024 / 1024;
  }

  async megabytes() {
    await this.tools.send('HeapProfiler.collectGarbage');
    return (await this.tools.send('Runtime.getHeapUsage')).usedSize / 1024 / 1024;
  }
}
