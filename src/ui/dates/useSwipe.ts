import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** Reports a sideways swipe: 1 for a swipe to the left, which means "next", and -1 for one to the right. */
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
