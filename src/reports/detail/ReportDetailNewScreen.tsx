/*
 * Holds the range and the category of one report and shows the answer to the question they make
 * up. The header and the category field write that state, useCachedRecord gets the question built
 * from it, and the answer goes through reportRows to ReportChart. The answer is kept as it came
 * and only turned into rows while rendering, so the type that asked and the type that reads must
 * be the same one.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { BreederCategory } from '#/api/breeders/BreederCategory';
import { getBreederCategories } from '#/api/LocalCache';
import { ReportTypes } from '#/core/enums/statistics';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { isTablet } from '#/platform/device';
import { lockToPortrait } from '#/platform/orientation';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { noChartText } from '#/reports/charts/NoChart';
import { noRange } from '#/reports/range/reportRange';
import { ReportHeader } from '#/reports/range/ReportHeader';
import { ReportBadge } from '#/reports/ReportBadge';
import { CategoryField } from './CategoryField';
import { ReportChart } from './ReportChart';
import { askForReport, type ReportQuestion, reportRows } from './reportRows';

/**
 * Stands outside the component so that the hook gets the same object on each render. The answer
 * itself serves as the record.
 */
const source = { ask: askForReport, recordOf: (answer: object) => answer };

/** One report as a chart, for a range of days and a category of breeders. */
export function ReportDetailNewScreen({ navigation, route }: ScreenProps<'ReportDetailNew'>) {
  const { type } = route.params;
  const [range, setRange] = useState(noRange);
  const [category, setCategory] = useState<BreederCategory | null>(null);
  // Null until the categories have arrived; the category field shows only once there is at least
  // one.
  const [categories, setCategories] = useState<BreederCategory[] | null>(null);
  useEffect(() => void getBreederCategories().then(setCategories), []);
  // The question is made of the type, the two ends of the range and the category, where an empty
  // id stands for no category.
  const { record, isAsking, hasFailed, reload, reloadIfStale } = useCachedRecord<ReportQuestion, object>(
    source,
    {
      type,
      ...range,
      categoryId: category?.id ?? '',
    },
  );
  useOnScreenFocus(reloadIfStale);
  // A tablet may stand on its side, and so may all its other screens.
  useEffect(() => () => void (isTablet || lockToPortrait()), []);

  // The spinner comes first, even when a record is at hand. A failure shows only where there is no
  // record to fall back on; otherwise the chart of that record stays. Causes of death get no
  // category field, because their request takes no category.
  return (
    <MasterView>
      <ReportHeader range={range} title={type} onBack={navigation.goBack} onRangeChange={setRange} />
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.title}>
          <ReportBadge size={48} type={type} />
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.name}>
            {type}
          </AppText>
        </View>
        {type !== ReportTypes.CauseOfDeath && !!categories?.length && (
          <CategoryField categories={categories} category={category} onChange={setCategory} />
        )}
        <View style={styles.chart}>
          {isAsking ? (
            <ProgressIndicator />
          ) : hasFailed && !record ? (
            <LoadFailure empty={noChartText} what="The report" onRetry={reload} />
          ) : (
            <ReportChart rows={record ? reportRows(type, record) : []} type={type} />
          )}
        </View>
      </ScrollView>
    </MasterView>
  );
}

/**
 * The body and the chart both grow, so the chart fills what the title and the field leave, but is
 * at least 240 high and then scrolls with the rest.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: 12, paddingVertical: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  name: { flexShrink: 1, fontSize: 24, color: palette.text },
  chart: { flexGrow: 1, minHeight: 240, backgroundColor: palette.white },
});
