/*
 * Shows a white band with a fixed message in place of a chart. The text is exported so that
 * ReportPieChart can put the same words in its own empty view.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

export const noChartText = 'No data available to generate report!';

/** Stands where there is nothing to draw. */
export function NoChart() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.band, { width: 0.97 * width }]}>
      <AppText style={styles.text}>{noChartText}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', maxWidth: '100%', padding: 24, backgroundColor: palette.white },
  text: { fontSize: 15, lineHeight: 20, color: palette.black, textAlign: 'center' },
});
