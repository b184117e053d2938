import type {
  ByPeriod,
  KitWeights,
  ProductionAnswer,
  ProfileDetailAnswer,
  WeightSeries,
} from '#/api/reports/ProfileStatistics';
import { chartWeight } from '#/reports/charts/chartWeight';
import { origin } from '#/reports/charts/origin';
import type {
  ProductionChartData,
  ProductionDoe,
  ProductionSeries,
} from '#/reports/charts/ProductionChartData';
import { randomColor } from '#/reports/charts/randomColor';
import type { TimePeriod } from '#/reports/production/PeriodTabs';

/** What an answer holds for a period; an empty list there means nothing. */
function within<T>(answer: ByPeriod<T> | undefined, period: TimePeriod): T | undefined {
  const found = answer?.[period];
  return Array.isArray(found) ? undefined : found;
}

/** All points in one line, kit after kit. */
function lineOf(series: readonly WeightSeries[], owner?: Partial<ProductionSeries>): ProductionSeries {
  const values = series
    .flatMap(({ data }) => data ?? [])
    .filter(({ x }) => typeof x === 'number' && x >= 0)
    .map(({ x, y }) => ({ x, y: chartWeight(y) }));
  return values.length ? { values, color: randomColor(), ...owner } : origin;
}

const nothing: ProductionChartData = { allLittersWeighs: [origin], selectedDoes: [{ id: 0 }] };

export function hasKitWeights(detail: ProfileDetailAnswer, period: TimePeriod) {
  return Boolean(within(detail.datasets, period)?.datasets?.length);
}

/** The weights of a breeder's kits, with its litters to choose from. */
export function kitProduction(
  detail: ProfileDetailAnswer,
  production: ProductionAnswer<false>,
  period: TimePeriod,
): ProductionChartData {
  const series = within(detail.datasets, period)?.datasets ?? [];
  if (!series.length) return nothing;
  const litters = new Map<number, ProductionDoe>();
  for (const { data } of series) {
    const litter = data?.[0]?.litterData;
    if (litter) litters.set(litter.id, { id: litter.id, name: litter.given_id, litter: litter.given_id });
  }
  const last = series.flatMap(({ data }) => data ?? []).at(-1)?.litterData?.id;
  return {
    allLittersWeighs: [lineOf(series, { label: String(last ?? 'doe'), doeId: last })],
    selectedDoes: [...litters.values()],
    litterProductionData: within(production.datasets, period) ?? {},
  };
}

/** The weights of the breeder itself. */
export function ownProduction(detail: ProfileDetailAnswer, period: TimePeriod): ProductionChartData {
  const [own] = within(detail.breeder_production, period)?.datasets ?? [];
  if (!own?.data?.length) return nothing;
  const { id = 0, name = '' } = detail.weight ?? {};
  return {
    allLittersWeighs: [lineOf([own], { label: name, doeId: id })],
    selectedDoes: [{ id, name, litter: name }],
  };
}

/** The weights of a litter's kits; null when none was weighed. */
export function litterProduction(
  production: ProductionAnswer<true>,
  period: TimePeriod,
): ProductionChartData | null {
  const kits: KitWeights | undefined = within(production.datasets, period);
  const series = (kits?.datasets ?? []).filter(({ data }) => data?.length);
  if (!series.length) return null;
  const names = series.map(({ data }) => data[0]?.title ?? '');
  return { allLittersWeighs: [lineOf(series)], selectedDoes: names.map((name) => ({ id: name, name })) };
}
