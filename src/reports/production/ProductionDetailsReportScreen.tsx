/*
 * Shows the weight gain of litters as a line chart for a chosen range of days. The range is the
 * question sent to the service, while the period merely picks one of the curves that came with the
 * answer. The does then go through prepareProduction into the chart. Coming back to the screen
 * calls reloadIfStale, and a ReportEvents event calls reload.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ReportsService } from '#/api/reports/ReportsService';
import type { ProductionReportDoe } from '#/api/reports/reports';
import { ReportTypes } from '#/core/enums/statistics';
import { EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { ReportLineChartNew } from '#/reports/charts/ReportLineChartNew';
import { ReportHeader } from '#/reports/range/ReportHeader';
import { noRange, type ReportRange } from '#/reports/range/reportRange';
import { ReportBadge } from '#/reports/ReportBadge';
import { PeriodTabs, type TimePeriod } from './PeriodTabs';
import { prepareProduction } from './prepareProduction';

/**
 * Kept outside the component, so that renders share one source object.
 */
const source: RecordSource<ReportRange, ProductionReportDoe[]> = {
  ask: ({ from, to }) => ReportsService.getProduction(from, to),
};

/** How the litters put on weight: all of them, or those of one doe. */
export function ProductionDetailsReportScreen({ navigation }: ScreenProps<'ProductionDetailsReport'>) {
  // Starts without dates, so the first request goes out with empty texts for from and to.
  const [range, setRange] = useState(noRange);
  // Isn't part of the question: litters carry their day, week and month curves together, so
  // another tab needs no request.
  const [period, setPeriod] = useState<TimePeriod>('day');
  // While isAsking is true the progress indicator takes the place of the whole card, but the
  // header stays, so the range can still be changed.
  const { record: does, isAsking, reload, reloadIfStale } = useCachedRecord(source, range);
  useOnScreenFocus(reloadIfStale);
  useAppEvent(EventSubscription.ReportEvents, reload);
  // The memo also keeps the colours steady: prepareProduction draws random ones, and without it
  // each render would recolour the lines. Without a record the result is null and the card offers
  // a retry; an empty list of does still gives chart data, and so a chart without lines instead of
  // the failure.
  const data = useMemo(() => does && prepareProduction(does, period), [does, period]);

  return (
    <MasterView>
      <ReportHeader range={range} title="Production" onBack={navigation.goBack} onRangeChange={setRange} />
      {isAsking ? (
        <ProgressIndicator />
      ) : (
        <ScrollView contentContainerStyle={styles.card}>
          <View style={styles.title}>
            <ReportBadge size={48} type={ReportTypes.Production} />
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.name}>
              Production
            </AppText>
          </View>
          <View style={styles.period}>
            <AppText style={styles.label}>Production</AppText>
            <PeriodTabs period={period} onChange={setPeriod} />
          </View>
          {data ? <ReportLineChartNew data={data} /> : <LoadFailure what="The report" onRetry={reload} />}
        </ScrollView>
      )}
    </MasterView>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: 14, padding: 12, backgroundColor: palette.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flexShrink: 1, fontSize: 24, color: palette.text },
  period: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { fontSize: 16, color: palette.text },
});
