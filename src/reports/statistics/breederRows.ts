import type { ProfileDetailAnswer, ProfileStatisticsAnswer } from '#/api/reports/ProfileStatistics';
import { daysBetween } from '#/core/dates/days';
import { readIsoDay, readUserDate } from '#/core/dates/userDate';
import { GetWeightWithUnit } from '#/core/weights/weightText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import type { PieReportData, ReportRow } from '#/reports/charts/ReportRow';
import { toNumber } from '#/reports/toNumber';

/** A breeder's litters, costs and misses as the rows of the charts. */
export function breederRows({ weight }: ProfileDetailAnswer) {
  const litters = weight?.litters ?? [];
  const isShown = ({ value }: ReportRow) => value > 0;
  return {
    misses: (weight?.misses ?? [])
      .map(({ id, name, misses_count }) => ({ id, name, value: toNumber(misses_count) }))
      .filter(isShown),
    litterSizes: litters
      .map(({ id, given_id, kits_amount }) => ({
        id,
        name: `litter ${given_id}`,
        value: toNumber(kits_amount),
      }))
      .filter(isShown),
    costs: weight ? [{ id: weight.id, name: weight.name, value: toNumber(weight.totalCost) }] : [],
    liveAndDeadKits: litters.map(({ id, given_id, kits_amount, kits_died }) => ({
      id,
      name: `litter ${given_id}`,
      value: toNumber(kits_amount) - toNumber(kits_died),
      value1: toNumber(kits_died),
    })),
    growthRates: litters.map(({ id, given_id, growthRate }) => ({
      id,
      name: given_id,
      value: toNumber(growthRate),
    })),
    butcherAges: litters
      .map((litter) => ({ id: litter.id, name: litter.given_id, value: butcherAge(litter) }))
      .filter(isShown),
    averageWeights: litters.map(({ given_id, avgKitWeight }, id) => ({
      id,
      name: given_id,
      value: Number(toNumber(avgKitWeight).toFixed(2)),
    })),
  };
}

type Litter = NonNullable<NonNullable<ProfileDetailAnswer['weight']>['litters']>[number];

/** The days that a litter's kits lived until they were butchered, however many there were. */
function butcherAge({ born, butchered, butchered_at }: Litter) {
  const [from, to] = [readUserDate(born), readIsoDay(butchered_at?.split(' ')[0])];
  return from && to && toNumber(butchered) ? daysBetween(from, to) : 0;
}

const fates = [
  ['breeder', 'Breeder', palette.info],
  ['sold', 'Sold', '#62DEC5'],
  ['died', 'Died', '#DB375C'],
  ['culled', 'Culled', '#974DF7'],
  ['archived', 'Archived', '#F2883B'],
  ['butchered', 'Butchered', '#ED3833'],
  ['active', 'Active', palette.primary],
] as const;

/** What became of the kits. */
export function kitStatus(kits: ProfileStatisticsAnswer['kitsStatus']): PieReportData {
  if (!fates.some(([key]) => toNumber(kits?.[key]?.count) > 0)) return { data: [], total: 0 };
  const data = fates.map(([key, name, color], id) => {
    const { count = 0, percentage } = kits?.[key] ?? {};
    const value = Math.trunc(toNumber(percentage));
    return { id, name: `${name} (${count ?? 0} / ${value}%)`, value, color };
  });
  return { data, total: 100 };
}

const meatColors = ['#F2883B', '#DB375C', '#974DF7', ...ThemeConstants.RANDOM_COLORS];

/** The litters that gave the most meat, with what they gave together. */
export function meatProduced({ meat }: ProfileDetailAnswer): PieReportData | null {
  if (!meat) return null;
  const litters = meat.littersTopMeat ?? [];
  const total = litters.reduce((sum, { totalMeat }) => sum + toNumber(totalMeat), 0);
  const data = litters.map(({ given_id, totalMeat }, id) => ({
    id,
    name: `${given_id} - ${GetWeightWithUnit(totalMeat)}`,
    value: toNumber(totalMeat),
    color: meatColors[id % meatColors.length],
  }));
  return { data, total: GetWeightWithUnit(total) };
}
