import { clearAsync, getSettings } from '#/api/LocalCache';
import { changeQueueHistory, isDone, queueKey } from './queueHistory';

/**
 * Clears the device's storage when its account leaves. Unsent work stays until its owner signs in again. With
 * `isForGood`, that of the leaving account is deleted, too.
 */
export async function clearStorage({ isForGood = false } = {}): Promise<void> {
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
