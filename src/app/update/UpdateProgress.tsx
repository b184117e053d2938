/*
 * Shows a download as a bar, a percentage and a line of status. The fill is as wide as the track
 * and slides in from the left, moved by an animated value that follows `fraction`.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

type UpdateProgressProps = {
  width: number;
  fraction: number;
  /**
   * Null before the first status; the line keeps its minimum height, so nothing moves when the
   * text comes.
   */
  status: string | null;
  color?: string;
  thickness?: number;
};

/** How much of a package is downloaded, and what is being done. */
export function UpdateProgress({
  width,
  fraction,
  status,
  color = palette.primary,
  thickness = 16,
}: UpdateProgressProps) {
  // One value for the component's life, so each step goes on from where the bar stands.
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Above 1 the fill would slide out past the right end, so the bar stays where it was.
    if (fraction > 1) return;
    const motion = Animated.timing(filled, {
      toValue: fraction,
      duration: 150,
      useNativeDriver: !isBrowser,
    });
    motion.start();
    // A newer share cuts the running motion short and takes over.
    return () => motion.stop();
  }, [filled, fraction]);

  // With a width of 200 a share of 0.25 shifts the fill by -150, which leaves 50 in view. Moving
  // it rather than changing its width suits the native driver, which can't animate layout.
  const offset = filled.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  const percentage = `${(100 * fraction).toFixed(2)}%`;
  return (
    <View style={styles.rows}>
      <View
        aria-label="Download"
        aria-valuemax={100}
        aria-valuemin={0}
        aria-valuenow={Math.round(100 * fraction)}
        role="progressbar"
        style={[styles.track, { width }]}
      >
        <Animated.View
          style={[
            styles.fill,
            { height: thickness, backgroundColor: color, transform: [{ translateX: offset }] },
          ]}
        />
        <AppText style={[styles.percentage, fraction >= 0.5 && styles.onFill]}>{percentage}</AppText>
      </View>
      <AppText style={styles.status}>{status}</AppText>
    </View>
  );
}

/**
 * The track cuts off the part of the fill that is shifted out. `bottom` is unset so that the
 * fill's height comes from `thickness`.
 */
const styles = StyleSheet.create({
  rows: { gap: 8 },
  track: {
    justifyContent: 'center',
    height: 16,
    borderRadius: 8,
    backgroundColor: palette.line,
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill, bottom: undefined, borderRadius: 8 },
  percentage: {
    fontSize: 12,
    lineHeight: 16,
    color: palette.text,
    textAlign: 'center',
  },
  onFill: { color: palette.white },
  status: {
    minHeight: 18,
    fontSize: 14,
    lineHeight: 18,
    color: palette.muted,
    textAlign: 'center',
  },
});
