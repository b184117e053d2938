import type { Id } from '#/api/records';
import { get } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { ProfileDetailAnswer, ProfileStatisticsAnswer } from './ProfileStatistics';
import type {
  BreederMortalityRow,
  InactiveBreederRow,
  KitMortalityRow,
  ProductionReportDoe,
  ReportMetricRow,
  StatisticsAnswer,
} from './reports';

function report<T>(name: string, query: Query) {
  return get<T>(`admin/reports/${name}`, Object.keys(query).length ? query : undefined);
}

const when = (isGiven: unknown, query: Query): Query => (isGiven ? query : {});

/** Days are texts "YYYY-MM-DD"; one alone is no period. */
const period = (from = '', to = '') => when(from && to, { from, to });

/** A report with one row a rabbit. */
function rabbitReport(name: string) {
  return (from?: string, to?: string, categoryId: Id = '') =>
    report<ReportMetricRow[]>(name, {
      ...period(from, to),
      ...when(Number(categoryId), { category_id: categoryId }),
    });
}

/** The reports, whose every figure the server computes. */
export const ReportsService = {
  getStatistics: (from?: string, to?: string) => report<StatisticsAnswer>('statistics', period(from, to)),
  getDoes: (from?: string, to?: string) =>
    report<{ topMeatDoes?: object[]; topWeightDoes?: object[] }>('does', period(from, to)),
  getBucks: (from?: string, to?: string) => report<{ bucks?: object[] }>('bucks', period(from, to)),
  getProduction: (from?: string, to?: string) =>
    report<ProductionReportDoe[]>('production', period(from, to)),
  getGenerationDays: rabbitReport('gestation-days'),
  getDoesMiss: rabbitReport('doe-misses'),
  getBuckMiss: rabbitReport('buck-misses'),
  getLitterSize: rabbitReport('litter-size'),
  getDoseCost: rabbitReport('doe-costs'),
  getSurvivalRate: rabbitReport('survival-rates'),
  getLiveAndDiedKits: rabbitReport('live-and-dead-kits'),
  getKitWeight: rabbitReport('average-kits-weight'),
  getGrowthRate: rabbitReport('litter-growth-rate'),
  getMeatProduce: rabbitReport('meat-produced'),
  getButcherAge: rabbitReport('butcher-age'),
  getBreederMortality: (cause = '', from?: string, to?: string) =>
    report<BreederMortalityRow[]>('breeder-mortality', {
      ...when(cause, { 'filters[]': cause }),
      ...period(from, to),
    }),
  getKitMortality: (cause = '', from?: string, to?: string) =>
    report<KitMortalityRow[]>('kit-mortality', {
      ...when(cause, { 'filters[]': cause }),
      ...period(from, to),
    }),
  getInactiveBreeder: (categoryId?: Id | null, days: Id = '') =>
    report<InactiveBreederRow[]>('inactive-breeders', {
      'category_id[]': categoryId ?? '',
      ...when(days, { days_inactive: days }),
    }),
  getProfileStatistics: (id: Id, from?: string, to?: string) =>
    report<ProfileStatisticsAnswer>('profile-statistics', { id, ...period(from, to) }),
  getProfile: (id: Id, from?: string, to?: string) =>
    report<ProfileDetailAnswer>('profile', { id, ...period(from, to) }),
};
