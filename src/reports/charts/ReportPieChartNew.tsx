/*
 * Draws a pie beside a legend of names, each in the colour that its row brings along. Unlike
 * ReportPieChart it gives out no colours, writes nothing on the slices and leaves out the total.
 * Slices and legend read the same sorted rows, so both run from the largest to the smallest.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

import { NoChart } from './NoChart';
import { largestFirst, Pie } from './Pie';
import type { PieReportData } from './ReportRow';

/** A pie in the owner's colours, beside what they stand for. */
export function ReportPieChartNew({ data: { data } }: { data: PieReportData }) {
  const window = useWindowDimensions();
  if (!data.length) return <NoChart />;

  const rows = largestFirst(data);
  // A window 390 wide gives a pie of about 203; from about 539 on it stays at 280.
  const size = Math.min(0.52 * window.width, 280);
  return (
    <View style={styles.chart}>
      <Pie rows={rows} size={size} />
      <View style={styles.legend}>
        {rows.map(({ id, name, color }) => (
          <View key={id} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <AppText style={styles.name}>{name}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  legend: { flexShrink: 1, gap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 15, height: 15, borderRadius: 8 },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 16, color: palette.text },
});
