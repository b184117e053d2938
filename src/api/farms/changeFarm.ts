import { forgetFarmRecords, removeActiveFarm, removeFarmCount, setActiveFarm } from '#/api/LocalCache';
import { restartOtherTabs } from '#/platform/acrossTabs';
import { leaveOldRecords } from '#/platform/restart';
import type { Farm } from './Farm';

/** Leaves the records of the former farm, and starts again with this one, or else with one that the start chooses. */
export async function changeFarm(farm?: Farm): Promise<void> {
  // Begun together, so that nothing is asked for the former farm in between.
  await Promise.all([
    farm ? setActiveFarm(farm) : removeActiveFarm(),
    removeFarmCount(),
    forgetFarmRecords(),
  ]);
  restartOtherTabs();
  await leaveOldRecords();
}
