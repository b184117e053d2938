import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isAndroid, isBrowser } from '#/platform/device';
import { palette } from '#/ui/core/palette';

const side = 250;

/** Darkens the camera's picture all around a square in the middle of the screen. */
export function ViewingSquare({ hasScanLine }: { hasScanLine: boolean }) {
  const { height } = useWindowDimensions();
  // Subtracts the header, below which the scanner begins, to centre the square on the whole screen.
  const above = Math.max(0, (height - side) / 2 - (isAndroid ? 75 : 55));
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={[styles.shade, { height: above }]} />
      <View style={styles.row}>
        <View style={[styles.shade, styles.rest]} />
        <View style={styles.square}>
          <View style={[styles.corner, { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2 }]} />
          <View style={[styles.corner, { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2 }]} />
          <View style={[styles.corner, { bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2 }]} />
          <View style={[styles.corner, { bottom: 0, right: 0, borderBottomWidth: 2, borderRightWidth: 2 }]} />
          {hasScanLine && <ScanLine />}
        </View>
        <View style={[styles.shade, styles.rest]} />
      </View>
      <View style={[styles.shade, styles.rest]} />
    </View>
  );
}

function ScanLine() {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slideTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: !isBrowser,
      });
    const motion = Animated.loop(Animated.sequence([slideTo(side), slideTo(0)]));
    motion.start();
    return () => motion.stop();
  }, [offset]);
  return <Animated.View style={[styles.line, { transform: [{ translateY: offset }] }]} />;
}

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.59)' },
  rest: { flex: 1 },
  row: { flexDirection: 'row' },
  square: { width: side, height: side },
  corner: {
    position: 'absolute',
    width: side / 5,
    height: side / 5,
    borderColor: palette.primary,
  },
  line: { alignSelf: 'center', width: '98%', height: 2, backgroundColor: palette.primary },
});
