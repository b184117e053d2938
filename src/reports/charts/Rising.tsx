import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { isBrowser } from '#/platform/device';

type RisingProps = {
  /** The line from which the drawing grows, measured from the top. */
  from: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lets what is drawn grow up from its axis. */
export function Rising({ from, style, children }: RisingProps) {
  const [share] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(share, {
      toValue: 1,
      duration: 1500,
      easing: Easing.inOut(Easing.poly(4)),
      useNativeDriver: !isBrowser,
    });
    growth.start();
    return () => growth.stop();
  }, [share]);
  return (
    <Animated.View
      pointerEvents="none"
      style={[style, { transformOrigin: `0px ${from}px 0px`, transform: [{ scaleY: share }] }]}
    >
      {children}
    </Animated.View>
  );
}
