import { AppState } from 'react-native';

import { getFarmCount } from '#/api/LocalCache';
import { invalidateAll } from '#/core/invalidateAll';
import { ownFarmCheck, ensureOwnFarm } from '#/core/requests/ownFarmCheck';
import { withRequestOptions } from '#/core/requests/send';
import { askSettings } from '#/core/settings/askSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';

const tenMinutes = 10 * 60 * 1000;

/**
 * Another device may have moved the account to another farm while this one lay in a pocket. After a night there, others
 * have done much of what it shows.
 */
export function followFarm() {
  let leftAt: number | null = null;
  const watch = AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active' || leftAt === null) return;
    const wasLong = Date.now() - leftAt > tenMinutes;
    leftAt = null;
    ownFarmCheck.invalidate();
    comeBack(wasLong).catch((error: unknown) => console.log('The farm is not certain', error));
  });
  return () => watch.remove();
}

/** What is in sight may tell of the other farm, or of yesterday. */
async function comeBack(wasLong: boolean) {
  if (!(await TokenStorage.getAccessToken())) return;
  const failure = await ensureOwnFarm();
  if (failure) return;
  if (wasLong || ((await getFarmCount()) ?? 0) > 1) invalidateAll();
  // Read in a former date format, the tasks of the calendar have no day.
  if (wasLong) await withRequestOptions({ isBackground: true }, askSettings);
}
