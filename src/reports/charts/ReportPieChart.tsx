/*
 * Shows weights as a labelled pie with a legend and a total below it. The rows are sorted and
 * coloured once, and pie and legend both read that list, so a slice and its ring share a colour.
 * All weights go through one formatter. The total is shown as it came with the data and is not
 * added up from the rows.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { GetWeightWithUnit } from '#/core/weights/weightText';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

import { noChartText } from './NoChart';
import { largestFirst, Pie } from './Pie';
import type { PieReportData } from './ReportRow';

const colors = ThemeConstants.RANDOM_COLORS;

/** A pie of weights, with what each slice and all of them weigh. */
export function ReportPieChart({ data: { data, total } }: { data: PieReportData }) {
  const window = useWindowDimensions();
  if (!data.length) return <NoRecordsView showInfo={false} title={noChartText} />;

  // The colour follows the place after sorting and replaces one that the row brings along. The
  // heaviest row gets the first colour, and the colours start over when there are more rows than
  // colours.
  const rows = largestFirst(data).map((row, index) => ({ ...row, color: colors[index % colors.length] }));
  const weight = (value: number | string) => GetWeightWithUnit(value, true);
  return (
    <View style={styles.chart}>
      <Pie label={({ value }) => weight(value)} rows={rows} size={Math.min(0.94 * window.width, 400)} />
      <View style={styles.legend}>
        {rows.map(({ name, value, color }, index) => (
          <View key={index} style={styles.entry}>
            <View style={[styles.ring, { borderColor: color }]} />
            <AppText style={styles.name}>{`${name} - ${weight(value)}`}</AppText>
          </View>
        ))}
      </View>
      <AppText style={styles.total}>{`Total: ${weight(total)}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexGrow: 1, alignItems: 'center', paddingBottom: 16 },
  legend: { gap: 8, padding: 12 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: { width: 15, height: 15, borderWidth: 4, borderRadius: 8 },
  name: { flexShrink: 1, fontSize: 14, color: palette.text },
  total: { fontSize: 18, color: palette.text },
});
