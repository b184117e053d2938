import { executeQueue } from './queue';
import { hasUnansweredJob } from './unsentJobs';

const shortest = 2000;
const longest = 300_000;

let pause = shortest;
let nextLook = 0;

/**
 * Sends waiting work again, since the server has just answered another request. The pauses grow, in case the server
 * fails at this work alone. Refused work is no reason for a run. A caller that doesn't know whether the server is up
 * passes `isServerUp`, which is only called if work waits.
 */
export async function retryQueue(isServerUp = async () => true): Promise<void> {
  if (Date.now() < nextLook) return;
  nextLook = Date.now() + shortest;
  const isWaiting = await hasUnansweredJob();
  if (isWaiting && !(await isServerUp())) return;
  pause = isWaiting ? Math.min(2 * pause, longest) : shortest;
  nextLook = Date.now() + pause;
  if (isWaiting) await executeQueue();
}
