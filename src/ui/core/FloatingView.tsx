import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { isBrowser } from '#/platform/device';
import { FootContext } from './useScrollDirection';

type FloatingViewProps = {
  style?: StyleProp<ViewStyle>;
  /** It shows only where nothing lies under it. */
  givesWay?: boolean;
  children: ReactNode;
};

/**
 * Lies over the foot of a screen. It steps aside while the user scrolls down, and returns when they scroll up or reach
 * the end, where the content leaves room for it.
 */
export function FloatingView({ style, givesWay = false, children }: FloatingViewProps) {
  const foot = useContext(FootContext);
  const isAside = givesWay ? foot !== 'free' : foot === 'reading';
  const [progress] = useState(() => new Animated.Value(isAside ? 1 : 0));

  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isAside ? 1 : 0,
      duration: 180,
      // A list that is just drawn is short at first.
      delay: givesWay && !isAside ? 300 : 0,
      useNativeDriver: !isBrowser,
    });
    motion.start();
    return () => motion.stop();
  }, [isAside, givesWay, progress]);

  return (
    <Animated.View
      pointerEvents={isAside ? 'none' : 'box-none'}
      style={[
        style,
        {
          opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
          transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 40] }) }],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
