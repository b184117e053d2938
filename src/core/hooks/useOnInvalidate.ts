import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';
import { useOnScreenFocus } from './useOnScreenFocus';

/**
 * Calls `onInvalidate` when the network is back, and after `invalidateAll`. On a screen behind another one, it waits
 * until the user returns there, so that a weak network serves what is in sight.
 */
export function useOnInvalidate(onInvalidate: () => unknown) {
  const navigation = useContext(NavigationContext);
  const isAsleep = useRef(false);

  useAppEvent(EventSubscription.NoNetwork, ({ isConnected }) => {
    if (!isConnected) return;
    isAsleep.current = navigation?.isFocused() === false;
    if (!isAsleep.current) onInvalidate();
  });
  useOnScreenFocus(() => {
    if (!isAsleep.current) return;
    isAsleep.current = false;
    onInvalidate();
  });
}
