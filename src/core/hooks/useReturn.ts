import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Does something whenever the user comes to the screen around it. Nothing, where there is none. */
export function useReturn(onReturn: (() => unknown) | undefined) {
  const navigation = useContext(NavigationContext);
  const onFocus = useEffectEvent(() => void onReturn?.());
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
}
