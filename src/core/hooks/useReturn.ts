import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Calls `onReturn` whenever the screen around the component comes into focus. Outside a screen it does nothing. */
export function useReturn(onReturn: (() => unknown) | undefined) {
  const navigation = useContext(NavigationContext);
  const onFocus = useEffectEvent(() => void onReturn?.());
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
}
