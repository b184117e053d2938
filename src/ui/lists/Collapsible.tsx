/*
 * Animates the height of a clipping window between `minHeight` and the height of its children. The
 * inner view reports its height through `onLayout`, that sets the target, and an effect runs the
 * motion whenever the target or `isOpen` changes.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

type CollapsibleProps = {
  isOpen: boolean;
  minHeight?: number;
  maxHeight?: number;
  children?: ReactNode;
};

/** Opens to the height of its content, and closes again. */
export function Collapsible({ isOpen, minHeight = 0, maxHeight = Infinity, children }: CollapsibleProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const openHeight = Math.min(contentHeight, maxHeight);
  // Content 300 high under a `maxHeight` of 200 opens to 200. Until the first layout the measured
  // height is 0, and so is the open target.
  const target = isOpen ? openHeight : minHeight;
  const [height] = useState(() => new Animated.Value(minHeight));

  useEffect(() => {
    const motion = Animated.timing(height, {
      toValue: target,
      duration: isOpen ? 270 : 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    motion.start();
    // The value stays where the stopped motion left it, so a toggle halfway turns round from there
    // without a jump.
    return () => motion.stop();
  }, [height, isOpen, target]);

  return (
    <Animated.View style={[styles.window, { height }]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Laid out freely, the content keeps its full height while the window is lower.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
