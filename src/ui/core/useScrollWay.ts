import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** What floats over a screen, and hears whether the user reads on. */
export const ScrollListeners = createContext<Set<(isReadingOn: boolean) => void>>(new Set());

/** A finger is never quite still. */
const step = 8;

/** For a scrolling part of a screen, which gives it each of its events: what floats over it then steps aside and returns. */
export function useScrollWay() {
  const listeners = useContext(ScrollListeners);
  const turn = useRef({ offset: 0, isReadingOn: false });

  function tell(isReadingOn: boolean) {
    if (turn.current.isReadingOn === isReadingOn) return;
    turn.current.isReadingOn = isReadingOn;
    for (const listener of listeners) listener(isReadingOn);
  }

  // Whatever comes in its place begins at its top.
  const leave = useEffectEvent(() => tell(false));
  useEffect(() => () => leave(), []);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Bouncing back from an end is no turning back.
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    const offset = Math.min(Math.max(0, contentOffset.y), end);
    const moved = offset - turn.current.offset;
    if (offset > 0 && Math.abs(moved) < step) return;
    turn.current.offset = offset;
    tell(offset > 0 && moved > 0);
  };
}
