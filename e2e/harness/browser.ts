export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  deviceScaleFactor: 2,
};
export const tablet = { ...phone, viewport: { width: 1024, height: 768 }, deviceScaleFactor: 1 };

/** The browser that the scripts have found, and how to start it. */
export const installedBrowser = {
  executablePath: process.env.CHROMIUM,
  // Root may not use the browser's sandbox, and containers have little shared memory.
  args: ['--no-sandbox', '--disable-dev-shm-usage'],
};
