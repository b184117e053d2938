import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

type ProgressBarProps = {
  /** The width of the filled part, such as "40%". */
  percentage?: DimensionValue;
  height: number;
  backgroundColor: string;
  completedColor: string;
};

/** A bar that is filled to a width. It stays as it is first drawn: another width takes another `key`. */
export function ProgressBar(props: ProgressBarProps) {
  const [{ percentage = 0, height, backgroundColor, completedColor }] = useState(props);
  return (
    <View style={{ height: 2 * height }}>
      <View style={[styles.track, { height, backgroundColor }]}>
        <View style={[styles.fill, { width: percentage, height, backgroundColor: completedColor }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ track: { borderRadius: 5 }, fill: { borderRadius: 10 } });
