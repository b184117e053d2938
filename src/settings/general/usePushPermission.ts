import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { AppState } from 'react-native';

import { openNotificationSettings } from '#/platform/notificationSettings';
import { isPushPermitted } from '#/platform/push';

/** Whether the system shows our messages. Only its own settings change that, outside the app. */
export function usePushPermission() {
  const [isPermitted, setPermitted] = useState(false);
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  const check = useEffectEvent(async () => setPermitted(await isPushPermitted().catch(() => false)));

  useEffect(() => {
    void check();
    const watch = AppState.addEventListener('change', (state) => state === 'active' && void check());
    return () => watch.remove();
  }, []);

  async function openSettings() {
    // The switch shows "on" as soon as it is pressed. A render sets it back until the system allows messages.
    drawAgain();
    await openNotificationSettings().catch((error: unknown) =>
      console.warn('The settings did not open', error),
    );
  }

  return { isPermitted, openSettings };
}
