import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Calls `onScreenFocus` whenever the screen around the component comes into focus. Outside a screen it never does. */
export function useOnScreenFocus(onScreenFocus: (() => unknown) | undefined) {
  const navigation = useContext(NavigationContext);
  const onFocus = useEffectEvent(() => void onScreenFocus?.());
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
}
