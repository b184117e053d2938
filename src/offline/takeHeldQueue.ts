import type { User } from '#/core/settings/UserSettings';
import { jsonEntry } from '#/core/storage/entries';
import type { OfflineQueueJob } from './OfflineQueueJob';
import { changeQueueHistory } from './queueHistory';

const heldQueue = jsonEntry<{ owner: User['id']; jobs: OfflineQueueJob[] }>('held_queue');

/** Earlier versions kept unsent work apart during a sign-in. It goes back into the queue, with its owner's name on it. */
export async function takeHeldQueue(): Promise<void> {
  const held = await heldQueue.read();
  if (!held) return;
  await changeQueueHistory((jobs) => {
    // They are back already when the app was closed right after this.
    const missing = held.jobs.filter(({ uuid }) => jobs.every((job) => job.uuid !== uuid));
    return [...missing.map((job) => ({ ...job, owner: held.owner })), ...jobs];
  });
  await heldQueue.remove();
}
