import { startIsOver } from '#/core/afterPaint';
import type { Answer } from './Answer';
import { NetworkStatus } from './NetworkStatus';

/** For requests that the app makes by itself. They wait for the first screen; offline they reject without a message. */
export async function askIfOnline<T>(ask: () => Promise<Answer<T>>): Promise<Answer<T>> {
  await startIsOver();
  if ((await NetworkStatus.isConnected()) === false) throw new Error('There is no network');
  return ask();
}
