import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** Tells a sideways swipe: 1 for a swipe to the left, which asks for what comes next, and -1 back. */
export function useSwipe(onSwipe?: (step: 1 | -1) => void) {
  const latest = useRef(onSwipe);
  latest.current = onSwipe;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        latest.current !== undefined && Math.abs(dx) > 16 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) > 40) latest.current?.(dx < 0 ? 1 : -1);
      },
    }),
  );
  return responder.panHandlers;
}
