import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BreederService } from '#/api/breeders/BreederService';
import type { Id } from '#/api/records';
import type { ProfileStatisticsAnswer } from '#/api/reports/ProfileStatistics';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useUpToDate } from '#/core/hooks/useUpToDate';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { noRange, type ReportRange } from '#/reports/range/reportRange';
import { takeRange } from '#/reports/range/takeRange';
import { BreederCharts } from './BreederCharts';
import { LitterCharts } from './LitterCharts';
import { NoFigures } from './NoFigures';
import type { ProductionView } from './ProductionView';
import { StatisticTiles } from './StatisticTiles';

type Question = ReportRange & { id: Id; isFromLitter: boolean };

const source: RecordSource<Question, ProfileStatisticsAnswer> = {
  ask: ({ id, from, to, isFromLitter }) => BreederService.getProfileStatistics(id, from, to, isFromLitter),
  recordOf: (answer) => answer.statistics && answer,
};

type StatsNewProps = {
  /** A breeder, or a litter, as its profile shows it now. */
  subject: { id: Id };
  isFromLitter?: boolean;
};

/** The figures of one breeder or one litter, for a range of days. */
export function StatsNew({ subject, isFromLitter = false }: StatsNewProps) {
  const { id } = subject;
  const [range, setRange] = useState(noRange);
  const [view, setView] = useState<ProductionView>({ period: 'day', weights: 'kits' });
  const { record, isLoading, hasFailed, reload, reloadIfStale } = useCachedRecord(source, {
    id,
    isFromLitter,
    ...range,
  });
  useUpToDate(reloadIfStale, subject);
  if (isLoading) return <ProgressIndicator />;
  const figures = { subject, view, onViewChange: setView };
  return (
    <ScrollView contentContainerStyle={styles.body}>
      {/* Where a range has no figures, another may have. */}
      {(!!record || range.from !== '') && (
        <View style={styles.range}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.caption}>
            CURRENT DATE RANGE
          </AppText>
          <DateRangePicker
            fromDate={range.from}
            styleIcon={styles.calendar}
            title="Stats"
            toDate={range.to}
            onChange={(from, to) => takeRange(from, to, setRange)}
          />
        </View>
      )}
      {record?.statistics ? (
        <>
          <StatisticTiles isFromLitter={isFromLitter} statistics={record.statistics} />
          {isFromLitter ? (
            <LitterCharts {...figures} />
          ) : (
            <BreederCharts {...figures} kitsStatus={record.kitsStatus} range={range} />
          )}
        </>
      ) : (
        <NoFigures hasFailed={hasFailed} reload={reload} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, padding: 7, paddingBottom: 32 },
  range: { alignItems: 'center', paddingVertical: 8 },
  caption: { fontSize: 12, letterSpacing: 0.5, color: palette.muted },
  // Without dates there is only the small calendar to touch.
  calendar: { justifyContent: 'center', minWidth: 44 },
});
