import type { Id } from '#/api/records';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { type Entered, replaces } from './addToQueue';
import { changeQueueHistory, withCrossTabLock, lockNameOf } from './queueHistory';
import { unsentJobs } from './unsentJobs';

/**
 * Sends a change that isn't put into the queue, such as "Unarchive". It waits for work on the same task that is being
 * sent. Once the server has accepted it, the waiting jobs that `alike` would replace are deleted.
 */
export const sendUnqueued = <Data>(
  taskId: Id | null,
  alike: Entered,
  request: () => Promise<Answer<Data>>,
): Promise<Answer<Data>> =>
  withCrossTabLock(lockNameOf({ id: taskId }), async () => {
    const older = (await unsentJobs()).filter((job) => replaces(alike, job)).map(({ uuid }) => uuid);
    const answer = await request();
    if (older.length > 0 && !isRefused(answer))
      await changeQueueHistory((jobs) => jobs.filter(({ uuid }) => !older.includes(uuid)));
    return answer;
  });
