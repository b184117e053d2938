import { askUser } from '#/core/askUser';
import { savesUnderWay } from '#/core/hooks/runSave';
import { jobName } from '#/offline/jobName';
import { executeQueue } from '#/offline/queue';
import { type Places, unsentJobs } from '#/offline/unsentJobs';

const leavings = {
  account: { isOnAllFarms: true, agree: 'Log out', outcome: 'If you log out now, it is lost:' },
  farm: { isOnAllFarms: false, agree: 'Switch', outcome: 'It will wait here until you return to this farm:' },
  'deleted farm': {
    isOnAllFarms: false,
    agree: 'Delete',
    outcome: 'If you delete the farm now, it is lost:',
  },
};

/** Milliseconds. A weak network must not keep the user from leaving. */
const patience = 15_000;

/**
 * Call it before the user leaves the account or the farm. Waits for running saves, sends the queue, and asks about work
 * that can't be sent. Resolves with whether to go on: not after a failed save, whose message the user is reading.
 * `farm` is given for the deletion of a farm, which needn't be the active one.
 */
export async function flushBeforeLeaving(
  leaving: keyof typeof leavings,
  { farm }: Places = {},
): Promise<boolean> {
  const { agree, outcome, isOnAllFarms } = leavings[leaving];
  const work = { isOnAllFarms, farm };
  const saved = await Promise.all([...savesUnderWay].map((save) => save.catch(() => false)));
  if (!saved.every(Boolean)) return false;
  if ((await unsentJobs(work)).length === 0) return true;
  await Promise.race([executeQueue(), new Promise((resolve) => setTimeout(resolve, patience))]);
  const unsent = await unsentJobs(work);
  if (unsent.length === 0) return true;
  const names = unsent.map(jobName).join('\n');
  return askUser('Not sent yet', `The server doesn't have this work yet. ${outcome}\n\n${names}`, agree);
}
