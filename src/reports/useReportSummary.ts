import { getStatistics, setStatistics } from '#/api/LocalCache';
import { ReportsService } from '#/api/reports/ReportsService';
import type { StatisticsAnswer } from '#/api/reports/reports';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';

import type { ReportRange } from './range/reportRange';

const source: RecordSource<ReportRange, StatisticsAnswer> = {
  read: ({ from, to }) => getStatistics(from, to),
  ask: ({ from, to }) => ReportsService.getStatistics(from, to),
  recordOf: (answer) => answer.statistics && answer,
  write: (answer, { from, to }) => setStatistics(answer, from, to),
};

/** What the rabbitry comes to in a range of days. */
export function useReportSummary(range: ReportRange) {
  const { record, isLoading, reload, reloadIfStale } = useCachedRecord(source, range);
  useOnScreenFocus(reloadIfStale);
  return { statistics: record?.statistics ?? {}, isLoading, reload };
}
