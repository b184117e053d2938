/*
 * Loads the production of one litter and draws it as a line chart with period tabs. The answer
 * covers the periods together, so a change of tab picks other points from the same record without
 * a request. Without a record, NoFigures stands in for the panel.
 */
import { useMemo } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { Id } from '#/api/records';
import type { ProductionAnswer } from '#/api/reports/ProfileStatistics';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useUpToDate } from '#/core/hooks/useUpToDate';
import { ReportLineChartNew } from '#/reports/charts/ReportLineChartNew';
import { PeriodTabs } from '#/reports/production/PeriodTabs';
import { ChartPanel } from './ChartPanel';
import { NoFigures } from './NoFigures';
import type { ProductionView } from './ProductionView';
import { litterProduction } from './profileProduction';

/**
 * The id alone is the question. The true asks for the litter's form of the answer, matching
 * ProductionAnswer<true>, and that answer is the record as it stands.
 */
const source: RecordSource<Id, ProductionAnswer<true>> = {
  ask: (id) => BreederService.getLitterProduction(id, true),
  recordOf: (answer) => answer,
};

type LitterChartsProps = {
  subject: { id: Id };
  view: ProductionView;
  onViewChange: (view: ProductionView) => void;
};

/** How the kits of a litter put on weight. */
export function LitterCharts({ subject, view, onViewChange }: LitterChartsProps) {
  const { record, ...loading } = useCachedRecord(source, subject.id);
  useUpToDate(loading.reloadIfStale, subject);
  const { period } = view;
  // Null in two cases: without a record, and for a period without kit weights. The second keeps
  // the panel and its tabs and leaves out just the chart.
  const data = useMemo(() => record && litterProduction(record, period), [record, period]);
  if (!record) return <NoFigures {...loading} />;
  return (
    <ChartPanel
      beside={<PeriodTabs period={period} onChange={(next) => onViewChange({ ...view, period: next })} />}
      title="Production"
    >
      {data && <ReportLineChartNew isState data={data} />}
    </ChartPanel>
  );
}
