import { isChanging } from '#/core/records/inTurn';
import { whileKept } from '#/core/requests/failures';
import { hasFailed, lineOf } from './queueHistory';
import { executeQueue } from './queue';
import { unsentJobs } from './unsentJobs';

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
  const jobs = await unsentJobs();
  const next = [...new Set(jobs.map(lineOf))].map((line) =>
    jobs.find((job) => lineOf(job) === line && !isChanging(line)),
  );
  const isUnheard = next.some((job) => job && !hasFailed(job) && (job.attempt === 3 || job.sent));
  if (isUnheard && !(await isServerUp())) return;
  pause = isUnheard ? Math.min(2 * pause, longest) : shortest;
  nextLook = Date.now() + pause;
  // Nobody has asked for this run.
  if (isUnheard) await whileKept(executeQueue);
}
