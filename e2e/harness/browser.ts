import { chromium } from 'playwright-core';

export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  deviceScaleFactor: 2,
};
export const tablet = { ...phone, viewport: { width: 1024, height: 768 }, deviceScaleFactor: 1 };

/** Starts the installed browser. The scripts find it and hand its place on. */
export function startBrowser() {
  // Root may not use the browser's sandbox, and containers have little shared memory.
  const args = ['--no-sandbox', '--disable-dev-shm-usage'];
  return chromium.launch({ executablePath: process.env.CHROMIUM, args });
}
