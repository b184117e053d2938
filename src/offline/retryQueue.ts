import { executeQueue } from './queue';
import { isAnyUnheard } from './unsentJobs';

const shortest = 2000;
const longest = 300_000;

let pause = shortest;
let nextLook = 0;

/**
 * The server has answered a request, so it can be reached: work that got no answer is tried again, in growing intervals
 * in case the server fails at this work alone. What it has refused waits for the next connection, or for the user. Whoever
 * doesn't know whether the server is up gives a way to find out, which is taken only when there is such work.
 */
export async function retryQueue(isServerUp = async () => true): Promise<void> {
  if (Date.now() < nextLook) return;
  nextLook = Date.now() + shortest;
  const isWaiting = await isAnyUnheard();
  if (isWaiting && !(await isServerUp())) return;
  pause = isWaiting ? Math.min(2 * pause, longest) : shortest;
  nextLook = Date.now() + pause;
  if (isWaiting) await executeQueue();
}
