import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';
import { useReturn } from './useReturn';

/**
 * Calls `onWake` when the network is back, and after `wakeScreens`. On a screen behind another one, it waits until the
 * user returns there, so that a weak network serves what is in sight.
 */
export function useWake(onWake: () => unknown) {
  const navigation = useContext(NavigationContext);
  const isAsleep = useRef(false);

  useAppEvent(EventSubscription.NoNetwork, ({ isConnected }) => {
    if (!isConnected) return;
    isAsleep.current = navigation?.isFocused() === false;
    if (!isAsleep.current) onWake();
  });
  useReturn(() => {
    if (!isAsleep.current) return;
    isAsleep.current = false;
    onWake();
  });
}
