import { isChanging } from '#/core/records/inTurn';
import { hasFailed, lineOf } from './queueHistory';
import { executeQueue } from './queue';
import { unsentJobs } from './unsentJobs';

const shortest = 2000;
const longest = 300_000;

let pause = shortest;
let nextLook = 0;

/**
 * The server has answered a request, so it can be reached: work that got no answer is tried again, in growing intervals
 * in case the server fails at this work alone. What it has refused waits for the next connection, or for the user.
 */
export async function retryQueue(): Promise<void> {
  if (Date.now() < nextLook) return;
  nextLook = Date.now() + shortest;
  const jobs = await unsentJobs();
  const next = [...new Set(jobs.map(lineOf))].map((line) =>
    jobs.find((job) => lineOf(job) === line && !isChanging(line)),
  );
  const isUnheard = next.some((job) => job && !hasFailed(job) && (job.attempt === 3 || job.unanswered));
  pause = isUnheard ? Math.min(2 * pause, longest) : shortest;
  nextLook = Date.now() + pause;
  if (isUnheard) await executeQueue();
}
