import { clearAsync, getSettings } from '#/api/LocalCache';
import { changeQueueHistory, isDone, queueKey } from './queueHistory';

/**
 * Empties the device's storage when its account leaves, but for unsent work: that waits for its owner, whoever signs in
 * next. Only who leaves for good gives it up.
 */
export async function clearDevice({ isForGood = false } = {}): Promise<void> {
  const last = (await getSettings())?.user?.id;
  let isAnyLeft = false;
  await changeQueueHistory((jobs) => {
    const left = jobs
      .map((job) => ({ ...job, owner: job.owner ?? last }))
      .filter((job) => !isDone(job) && job.owner && !(isForGood && job.owner === last));
    isAnyLeft = left.length > 0;
    return left;
  });
  await clearAsync((key) => isAnyLeft && key === queueKey);
}
