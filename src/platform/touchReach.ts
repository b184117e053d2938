import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** What a thumb needs. */
const size = 44;

/** The properties by which something small can be pressed as if it were larger. */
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
