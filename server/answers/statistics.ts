/*
 * Computes the figures of a rabbitry from its records. familiesOf pairs the litters of a date
 * range with the kits born in them, and the averages, rates and curves work on these pairs or on
 * plain kit lists. summarise gathers the totals, fatesOf counts what became of the kits, and the
 * two curve functions plot weight against age. Averages and rates give 0 for empty input, so a 0
 * can also mean that there was nothing to measure.
 */
import type { Barn, Breeder, Kit, Litter } from '../records/Barn';
import { daysBetween, millisOf, type Day } from '../records/days';
import { isActive, isAlive, kitsByBirth } from '../records/fates';
import { latest, type Format } from '../records/Format';
import { within } from '../records/pages';

export type Range = readonly [from: Day | null, to: Day | null];

export function average(values: number[], digits = 1): number {
  const sum = values.reduce((all, value) => all + value, 0);
  // Scaling before the rounding keeps the wanted decimals: for [1, 2, 2], 10 * 5 / 3 is 16.7,
  // rounded 17, which gives 1.7.
  return values.length ? Math.round((10 ** digits * sum) / values.length) / 10 ** digits : 0;
}

export type Family = { litter: Litter; kits: Kit[] };

/** The litters born in the range, each with the kits that were born in it. */
export function familiesOf(barn: Barn, range: Range, parentId?: number): Family[] {
  // Grouped once for the whole barn, so each litter finds its kits by a lookup. A parentId of 0 or
  // none keeps the litters of all parents.
  const births = kitsByBirth(barn);
  return [...barn.litters.values()]
    .filter(({ born }) => within(born, ...range))
    .filter(({ father_id, mother_id }) => !parentId || father_id === parentId || mother_id === parentId)
    .map((litter) => ({ litter, kits: births.get(litter.id) ?? [] }));
}

export const isLost = (kit: Kit) => Boolean(kit.died || kit.culled);

/**
 * A percentage with one decimal: 7 kits left of 9 give 777.8, rounded 778, so 77.8.
 */
export const survivalOf = (kits: Kit[]) =>
  kits.length ? Math.round((1000 * kits.filter((kit) => !isLost(kit)).length) / kits.length) / 10 : 0;

/** Ounces that a kit gains in a day, from its first weighing to its last. */
const growthOf = ({ weighings }: Kit) => {
  // Works in either order of time: with the newest first both differences are negative and the
  // quotient stays right, as in (10 - 40) / -10 days = 3. Fewer than two weighings give 0.
  const [first, last] = [weighings[0], weighings.at(-1)];
  const days = first && last ? (last.at - first.at) / 86_400_000 : 0;
  return first && last && days ? (last.ounces - first.ounces) / days : 0;
};

/**
 * Kits without a measurable gain are left out, so that unweighed ones don't pull the average down.
 */
export const growthRate = (kits: Kit[]) => average(kits.map(growthOf).filter((growth) => growth > 0));

export const gestationOf = (families: Family[]) =>
  average(families.flatMap(({ litter: { bred, born } }) => (bred && born ? daysBetween(bred, born) : [])));

export const butcherAge = ({ litter, kits }: Family) =>
  kits.flatMap((kit) => (kit.butchered_at && litter.born ? daysBetween(litter.born, kit.butchered_at) : []));

export function summarise(barn: Barn, families: Family[], range: Range, format: Format) {
  const breeders = [...barn.breeders.values()].filter(isActive);
  const kits = families.flatMap((family) => family.kits);
  const living = families.filter(({ litter, kits: own }) => !litter.archived && own.some(isAlive));
  // The ledger is filtered here but the families arrive already chosen, so the caller must pass
  // the range they were chosen by, or money and litters cover different times.
  const entries = [...barn.ledger.values()].filter(
    (entry) => !entry.archived && within(entry.date, ...range),
  );
  const money = (debit: number) =>
    entries.reduce((sum, entry) => sum + (entry.debit === debit ? entry.amount : 0), 0).toFixed(2);
  const ages = families.flatMap(butcherAge);
  // Lost kits and kits without a weighing are skipped; a sold kit still counts with its last
  // weight.
  const weights = kits.flatMap((kit) => (isLost(kit) ? [] : (latest(kit.weighings)?.ounces ?? [])));
  const reasons: Record<string, number> = {};
  // Culled kits have no entry here although diedKitsTotal includes them, so the reasons can add up
  // to less than that total.
  for (const { death_reason: reason, died } of kits) if (died) reasons[reason] = (reasons[reason] ?? 0) + 1;
  // The leading 0 keeps Math.max from returning -Infinity when there are no families.
  const best = Math.max(0, ...families.map((family) => growthRate(family.kits)));
  return {
    doeBreedersTotal: breeders.filter(({ sex }) => sex === 'doe').length,
    buckBreedersTotal: breeders.filter(({ sex }) => sex === 'buck').length,
    activeBreedersTotal: breeders.length,
    activeLitters: living.length,
    activeKits: living.flatMap((family) => family.kits).filter(isAlive).length,
    littersTotal: families.length,
    kitsTotal: kits.length,
    soldKits: kits.filter((kit) => kit.sold_at).length,
    butcheredKitsTotal: kits.filter((kit) => kit.butchered).length,
    diedKitsTotal: kits.filter(isLost).length,
    debits: money(1),
    credits: money(0),
    survivalRate: survivalOf(kits),
    reasonsForDeath: reasons,
    gestation: gestationOf(families),
    butchAverageDays: Math.round(average(ages)),
    butchAverageWeeks: Math.round(average(ages) / 7),
    butchAverageWeight: format.weight(average(kits.flatMap((kit) => kit.butcher_weight || []))),
    growthRateAvg: growthRate(kits),
    growthRateBest: best,
    kitWeighTotal: format.weightText(weights.reduce((sum, ounces) => sum + ounces, 0)),
    kitWeighAvg: format.weightText(average(weights)),
  };
}

/** How many kits took which way, as counts and percentages. */
export function fatesOf(kits: Kit[]) {
  // The tests are independent: a kit that is both sold and archived counts in both, so the
  // percentages need not add up to 100.
  const fates: Record<string, (kit: Kit) => unknown> = {
    breeder: (kit) => kit.breeder_id,
    sold: (kit) => kit.sold_at,
    died: (kit) => kit.died,
    culled: (kit) => kit.culled,
    archived: (kit) => kit.archived,
    butchered: (kit) => kit.butchered,
    active: isAlive,
  };
  return Object.fromEntries(
    Object.entries(fates).map(([name, test]) => {
      const count = kits.filter(test).length;
      return [name, { count, percentage: kits.length ? (100 * count) / kits.length : 0 }];
    }),
  );
}

const periods = { day: 1, week: 7, month: 30 } as const;
export type Period = keyof typeof periods;
export const everyPeriod = <T>(of: (period: Period) => T) => ({
  day: of('day'),
  week: of('week'),
  month: of('month'),
});

/** Weights against the age in days: the last one of each period. */
export function growthCurve(
  { weighings }: Kit | Breeder,
  born: Day | null,
  period: Period,
  format: Format,
): { x: number; y: number }[] {
  if (!born) return [];
  // Keyed by the period's number, so a later weighing replaces an earlier one of the same period.
  // By week, ages 14, 18 and 22 fall into 2, 2 and 3, which leaves the points at 18 and 22. This
  // needs the ascending order of the loop.
  const points = new Map<number, { x: number; y: number }>();
  for (const { at, ounces } of weighings.toSorted((one, other) => one.at - other.at)) {
    const age = Math.round((at - millisOf(born)) / 86_400_000);
    points.set(Math.floor(age / periods[period]), { x: age, y: format.weight(ounces) });
  }
  return [...points.values()];
}

/** The total weight of a litter at the last age in each period at which any of its kits was weighed. */
export function litterCurve({ litter, kits }: Family, period: Period, format: Format) {
  const curves = kits.map((kit) => growthCurve(kit, litter.born, period, format));
  const ages = curves.flatMap((points) => points.map(({ x }) => x)).sort((one, other) => one - other);
  // The ages ascend, so the highest of each period wins. One kit weighed on days 14 and 21,
  // another on day 15, give [15, 21] by week; the second kit's weight from day 15 counts again at
  // 21.
  const datesMax = [...new Map(ages.map((age) => [Math.floor(age / periods[period]), age])).values()];
  // A kit that wasn't weighed at that age counts with its last weight before.
  const weightAt = (age: number) =>
    curves.reduce((sum, points) => sum + (points.findLast(({ x }) => x <= age)?.y ?? 0), 0);
  return { datesMax, weightSum: datesMax.map(weightAt) };
}
