import { startIsOver } from '#/core/afterPaint';
import type { Answer } from './Answer';
import { NetworkStatus } from './NetworkStatus';

/** For what the app asks by itself: without a network it isn't asked, and nobody needs to hear of it. */
export async function askQuietly<T>(ask: () => Promise<Answer<T>>): Promise<Answer<T>> {
  await startIsOver();
  if ((await NetworkStatus.isConnected()) === false) throw new Error('There is no network');
  return ask();
}
