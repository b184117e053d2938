import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** The smallest size, in points, that a thumb can hit. */
const size = 44;

/** Props that make a small element as easy to press as a larger one. */
export function useTouchReach(onLayout?: (event: LayoutChangeEvent) => void) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  return {
    hitSlop,
    onLayout(event: LayoutChangeEvent) {
      onLayout?.(event);
      const { width, height } = event.nativeEvent.layout;
      const left = Math.max(0, (size - width) / 2);
      const top = Math.max(0, (size - height) / 2);
      if (left !== (hitSlop?.left ?? 0) || top !== (hitSlop?.top ?? 0))
        setHitSlop({ left, right: left, top, bottom: top });
    },
  };
}
