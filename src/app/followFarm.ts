import { AppState } from 'react-native';

import { getFarmCount } from '#/api/LocalCache';
import { doubtFarm, onOwnFarm } from '#/core/requests/ownFarm';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { wakeScreens } from '#/core/wakeScreens';

/** Another device may have moved the account to another farm while this one lay in a pocket. */
export function followFarm() {
  let isAway = false;
  const watch = AppState.addEventListener('change', (state) => {
    if (state === 'background') isAway = true;
    if (state !== 'active' || !isAway) return;
    isAway = false;
    doubtFarm();
    comeBack().catch((error: unknown) => console.log('The farm is not certain', error));
  });
  return () => watch.remove();
}

/** What is in sight may tell of the other farm. */
async function comeBack() {
  if (!(await TokenStorage.getAccessToken())) return;
  const failure = await onOwnFarm();
  if (!failure && ((await getFarmCount()) ?? 0) > 1) wakeScreens();
}
