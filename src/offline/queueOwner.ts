import { clearAsync } from '#/api/LocalCache';
import { readSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { jsonEntry } from '#/core/storage/entries';
import type { OfflineQueueJob } from '#/offline/OfflineQueueJob';
import { executeQueue } from '#/offline/queue';
import { changeQueueHistory, getQueueHistory } from '#/offline/queueHistory';

/** Unsent work of the account that used the device last, until it is known who signs in. */
const heldQueue = jsonEntry<{ owner: User['id']; jobs: OfflineQueueJob[] }>('held_queue');

/** Empties the device for a sign-in, but not of what a breeder recorded offline before the session ran out. */
export async function clearForSignIn() {
  const [settings, jobs, held] = await Promise.all([readSettings(), getQueueHistory(), heldQueue.read()]);
  await clearAsync();
  // Waits for the device, which is the only place that still has the work.
  await heldQueue.update(() => (settings?.user && jobs?.length ? { owner: settings.user.id, jobs } : held));
}

/** Gives the held work back to its owner; anybody else starts without it. */
export async function returnHeldQueue(user: User) {
  const held = await heldQueue.read();
  if (!held) return;
  if (held.owner === user.id) {
    await changeQueueHistory((jobs) => {
      // They are back already when the app was closed right after this.
      const known = new Set(jobs.map(({ uuid }) => uuid));
      return [...held.jobs.filter(({ uuid }) => !known.has(uuid)), ...jobs];
    });
  }
  await heldQueue.remove();
  void executeQueue();
}
