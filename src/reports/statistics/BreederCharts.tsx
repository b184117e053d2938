/*
 * Loads a breeder's figures for a range and lays them out as a column of chart panels. Two
 * requests are joined into one record, which breederRows turns into the rows of the bar charts.
 * Until there is a record, NoFigures takes the place of the panels. A breeder without litter sizes
 * gets the production panel alone. The view of that panel belongs to the caller.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { BreederService } from '#/api/breeders/BreederService';
import type { Id } from '#/api/records';
import type {
  ProductionAnswer,
  ProfileDetailAnswer,
  ProfileStatisticsAnswer,
} from '#/api/reports/ProfileStatistics';
import { ReportTypes } from '#/core/enums/statistics';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useUpToDate } from '#/core/hooks/useUpToDate';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ReportBarChartNew } from '#/reports/charts/ReportBarChartNew';
import { ReportPieChartNew } from '#/reports/charts/ReportPieChartNew';
import type { ReportRow } from '#/reports/charts/ReportRow';
import type { ReportRange } from '#/reports/range/reportRange';
import { BreederProduction } from './BreederProduction';
import { breederRows, kitStatus, meatProduced } from './breederRows';
import { ChartPanel } from './ChartPanel';
import { NoFigures } from './NoFigures';
import type { ProductionView } from './ProductionView';

/**
 * Id and range together are the question, so another breeder or other dates ask for other figures.
 */
type Question = ReportRange & { id: Id };
type Figures = { detail: ProfileDetailAnswer; production: ProductionAnswer<false> };

async function askForFigures({ id, from, to }: Question): Promise<Answer<Figures>> {
  const detail = await BreederService.getProfileStatisticsDetail(id, from, to);
  // Without details there is nothing to chart, so the second request isn't made and the first
  // answer is passed on with its data emptied.
  if (isRefused(detail) || !detail.data) return { ...detail, data: null };
  // Takes no dates: the range narrows the details but not the litter production.
  const production = await BreederService.getLitterProduction(id);
  // The status and the other fields come from the second answer. If it has no data, an empty
  // object takes its place and the details are kept.
  return { ...production, data: { detail: detail.data, production: production.data ?? {} } };
}

const source = { ask: askForFigures, recordOf: (figures: Figures) => figures };

type BreederChartsProps = {
  subject: { id: Id };
  range: ReportRange;
  /**
   * Comes from the caller and not from the record loaded here.
   */
  kitsStatus: ProfileStatisticsAnswer['kitsStatus'];
  view: ProductionView;
  onViewChange: (view: ProductionView) => void;
};

/** The charts of a breeder's profile. */
export function BreederCharts({ subject, range, kitsStatus, view, onViewChange }: BreederChartsProps) {
  // What isn't the record is gathered in loading, which goes to NoFigures whole and supplies its
  // flags and its reload.
  const { record, ...loading } = useCachedRecord(source, { id: subject.id, ...range });
  useUpToDate(loading.reloadIfStale, subject);
  // Worked out again for a new record only, so a switch of period or weights leaves the rows as
  // they are.
  const rows = useMemo(() => record && breederRows(record.detail), [record]);
  if (!record || !rows) return <NoFigures {...loading} />;

  // Decides over all panels below the production chart, the kit status and the meat included.
  const hasLitters = rows.litterSizes.length > 0;
  // May be missing, and then its panel is left out, total and all.
  const meat = meatProduced(record.detail);
  return (
    <>
      <BreederProduction {...record} hasLitters={hasLitters} view={view} onViewChange={onViewChange} />
      {hasLitters && (
        <>
          <ChartPanel title="Kit Status">
            <ReportPieChartNew data={kitStatus(kitsStatus)} />
          </ChartPanel>
          <Bars rows={rows.misses} title="Misses" type={ReportTypes.DoeMisses} />
          <Bars rows={rows.litterSizes} title="Litter Size" type={ReportTypes.LitterSize} />
          <Bars rows={rows.costs} title="Costs" type={ReportTypes.DoeCosts} />
          <Bars rows={rows.liveAndDeadKits} title="Live and Dead Kits" type={ReportTypes.LiveAndDiedKits} />
          <Bars rows={rows.growthRates} title="Growth Rate" type={ReportTypes.GrowthRate} />
          {meat && (
            <ChartPanel title="Meat Produced">
              <ReportPieChartNew data={meat} />
              <AppText style={styles.total}>{`Total: ${meat.total}`}</AppText>
            </ChartPanel>
          )}
          <Bars rows={rows.butcherAges} title="Butcher Age" type={ReportTypes.ButcherAge} />
          <Bars rows={rows.averageWeights} title="Average Weight" type={ReportTypes.KitWeight} />
        </>
      )}
    </>
  );
}

/**
 * Gives the bar charts one frame and one width of 500, so the calls above differ in title, rows
 * and type alone.
 */
function Bars({ title, type, rows }: { title: string; type: ReportTypes; rows: ReportRow[] }) {
  return (
    <ChartPanel title={title}>
      <ReportBarChartNew data={rows} type={type} width={500} />
    </ChartPanel>
  );
}

const styles = StyleSheet.create({
  total: { fontSize: 16, color: palette.text, textAlign: 'center' },
});
