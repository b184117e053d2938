/*
 * Knows for each report which request to send and which fields of the answer to draw. The table of
 * metrics serves both halves: askForReport takes the request from it and reportRows the field
 * names, so both must be called with the same type. A type without an entry is answered from the
 * statistics and read as deaths by cause.
 */
import type { Id } from '#/api/records';
import { ReportsService } from '#/api/reports/ReportsService';
import type { ReportMetricRow, StatisticsAnswer } from '#/api/reports/reports';
import { ReportTypes } from '#/core/enums/statistics';
import type { Answer } from '#/core/requests/Answer';
import type { ReportRow } from '#/reports/charts/ReportRow';
import { toNumber } from '#/reports/toNumber';

export type ReportQuestion = { type: ReportTypes; from: string; to: string; categoryId: Id };

type MetricReport = {
  /**
   * Called on the table's entry and not on ReportsService, so a function put here can't count on
   * "this" being the service.
   */
  ask: (from: string, to: string, categoryId: Id) => Promise<Answer<ReportMetricRow[]>>;
  value: keyof ReportMetricRow;
  /**
   * A second figure beside the first; only the live and died kits have one.
   */
  value1?: keyof ReportMetricRow;
};

/** The reports that have one row for each rabbit, and the figure that each shows. */
const metrics: Partial<Record<ReportTypes, MetricReport>> = {
  [ReportTypes.GestationDays]: { ask: ReportsService.getGenerationDays, value: 'gestation_days' },
  [ReportTypes.DoeMisses]: { ask: ReportsService.getDoesMiss, value: 'missed_plans_count' },
  [ReportTypes.BuckMisses]: { ask: ReportsService.getBuckMiss, value: 'missed_plans_count' },
  [ReportTypes.LitterSize]: { ask: ReportsService.getLitterSize, value: 'litter_size' },
  [ReportTypes.DoeCosts]: { ask: ReportsService.getDoseCost, value: 'doe_costs' },
  [ReportTypes.SurvivalRates]: { ask: ReportsService.getSurvivalRate, value: 'survival_rate' },
  [ReportTypes.LiveAndDiedKits]: {
    ask: ReportsService.getLiveAndDiedKits,
    value: 'live_kits',
    value1: 'dead_kits',
  },
  [ReportTypes.KitWeight]: { ask: ReportsService.getKitWeight, value: 'kit_weight' },
  [ReportTypes.GrowthRate]: { ask: ReportsService.getGrowthRate, value: 'growth_rate' },
  [ReportTypes.MeatProduced]: { ask: ReportsService.getMeatProduce, value: 'meat_produced' },
  [ReportTypes.ButcherAge]: { ask: ReportsService.getButcherAge, value: 'butcher_age' },
};

/** The causes of death come with the statistics, which know no category. */
export async function askForReport(question: ReportQuestion): Promise<Answer<object>> {
  const { type, from, to, categoryId } = question;
  // Without an entry the optional call gives undefined, and the statistics are asked for the range
  // alone.
  return metrics[type]?.ask(from, to, categoryId) ?? ReportsService.getStatistics(from, to);
}

/** The answer to a report's question as the rows of its chart. */
export function reportRows(type: ReportTypes, answer: object): ReportRow[] {
  const metric = metrics[type];
  if (!metric) {
    const reasons = (answer as StatisticsAnswer).statistics?.reasonsForDeath ?? {};
    // Causes have no id of their own, so their position serves as one: { Heat: 3, 'GI stasis': '2'
    // } gives the ids 0 and 1.
    return Object.entries(reasons).map(([name, deaths], id) => ({ id, name, value: toNumber(deaths) }));
  }
  // An answer such as { message: 'No' } is no list and becomes an empty chart.
  if (!Array.isArray(answer)) return [];
  // A report with one figure gets rows without the key value1 at all, rather than with a 0 that
  // would read as a second figure.
  return (answer as ReportMetricRow[]).map((row) => ({
    id: row.tattoo ?? '',
    name: row.name ?? '',
    value: toNumber(row[metric.value]),
    ...(metric.value1 && { value1: toNumber(row[metric.value1]) }),
  }));
}
