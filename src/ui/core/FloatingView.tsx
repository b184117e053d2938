import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { isBrowser } from '#/platform/device';
import { ScrollListeners } from './useScrollWay';

/** Lies over the foot of a screen. It steps aside while the user reads on, and returns with the first way back. */
export function FloatingView({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const listeners = useContext(ScrollListeners);
  const [isAside, setAside] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    listeners.add(setAside);
    return () => void listeners.delete(setAside);
  }, [listeners]);

  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isAside ? 1 : 0,
      duration: 180,
      useNativeDriver: !isBrowser,
    });
    motion.start();
    return () => motion.stop();
  }, [isAside, progress]);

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
