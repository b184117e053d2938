import { changeFarm } from '#/api/farms/changeFarm';
import type { Farm } from '#/api/farms/Farm';
import { farmPages } from '#/api/farms/farmPages';
import { findListed } from '#/core/records/findListed';
import { showAlert } from '#/platform/alert';
import { jobName } from '#/offline/jobName';
import { unsentJobs } from '#/offline/unsentJobs';

let leaving: Promise<void> | undefined;
let isTold = false;

/**
 * For when the server refuses to switch to this device's farm. If the farm was deleted, the app restarts with another
 * one. If the account may not switch to it now, the farm stays. The user is told of unsent work, which is kept.
 */
export const leaveLostFarm = (farm: Farm): Promise<void> =>
  (leaving ??= leave(farm)
    .catch(() => {
      // Nobody knows what became of the farm. The next refusal leads here again.
    })
    .finally(() => (leaving = undefined)));

async function leave({ id, name }: Farm) {
  const { status } = await findListed(id, farmPages, [undefined]);
  const work = (await unsentJobs({ farm: id })).map(jobName).join('\n');
  if (status === 410) {
    const kept = work && `\n\nThis work was not sent. It is kept in the Queue History:\n\n${work}`;
    await tell(
      'Farm deleted',
      `"${name}" was deleted on another device. The app goes on with another farm.${kept}`,
    );
    await changeFarm();
  } else if (status < 500 && work && !isTold) {
    isTold = true;
    void tell(
      'Not sent yet',
      `Your account can't switch to "${name}" at the moment. This work waits here:\n\n${work}`,
    );
  }
}

/** Waits until the user has closed the alert, because the app may restart afterwards. */
const tell = (title: string, message: string) =>
  new Promise<void>((resolve) => showAlert({ title, message, buttons: [{ text: 'OK', onPress: resolve }] }));
