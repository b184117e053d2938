import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';
import { useReturn } from './useReturn';

/**
 * Does something when the network is back. Behind another screen it waits until the user comes to the one around it:
 * a weak network belongs to what is in sight.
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
