/*
 * Shows the line chart in a sideways strip, with a radio group below it that narrows the lines.
 * The chosen id drives both: seriesOf picks the lines for it, and the radio with that id is
 * checked. Pressing a radio changes the id, which leads to new series and a fresh chart.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';

import { ChartStrip } from './ChartStrip';
import { LineChart } from './LineChart';
import { NoChart } from './NoChart';
import type { ProductionChartData } from './ProductionChartData';
import { lineChartWidth } from './lineChartWidth';
import { everything, seriesOf } from './seriesOf';

type ReportLineChartNewProps = {
  data: ProductionChartData;
  /** Leaves out the choices below the chart. */
  isState?: boolean;
};

/** Weight by age, and below it the does or litters to which the lines can be narrowed. */
export function ReportLineChartNew(props: ReportLineChartNewProps) {
  const { data, isState = false } = props;
  // The whole props object is the source of this state. A press renders again with the same props
  // and keeps the choice, while a render by the owner brings new props and returns to everything.
  const [chosen, choose] = useDerivedState<typeof props, number | string>(props, () => everything);
  const window = useWindowDimensions();
  // Stands after the hooks, which must run in the same order on each render.
  if (!data.selectedDoes.length) return <NoChart />;

  const series = seriesOf(data, chosen);
  const width = lineChartWidth(window);
  // The shorter side of the window, at most 480: a window of 390 by 844 gives 390 in either
  // orientation.
  const height = Math.min(window.width, window.height, 480);
  // The first entry carries the id that the state starts with, so one radio is checked from the
  // beginning.
  const choices = [{ id: everything, name: 'All' }, ...data.selectedDoes.filter(({ name }) => name)];
  return (
    <View>
      <ChartStrip>
        <View>
          <LineChart
            // The key remounts the chart for another choice: its lines grow again, and the marked point of the last
            // choice goes.
            key={chosen}
            height={height}
            series={series}
            width={width}
          />
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.caption}>
            Age (Days)
          </AppText>
        </View>
      </ChartStrip>
      {!isState && (
        <View role="radiogroup" style={styles.choices}>
          {choices.map(({ id, name }) => (
            <TouchArea
              key={id}
              aria-checked={id === chosen}
              role="radio"
              style={styles.choice}
              onPress={() => choose(id)}
            >
              <AppText numberOfLines={1} style={styles.name}>
                {name}
              </AppText>
              {id === chosen && <AppIcon color={palette.danger} name="check-circle" size={18} />}
            </TouchArea>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { marginVertical: 6, fontSize: 12, color: '#212529', textAlign: 'center' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, maxWidth: 200 },
  name: { flexShrink: 1, fontSize: 14, color: palette.text },
});
