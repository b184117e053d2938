import type { Breeder } from '#/api/breeders/Breeder';
import { dayMillis, isoDay, readUserDate, userDate } from '#/core/dates/userDate';
import { readWeight } from '#/core/weights/readWeight';
import { weightText } from '#/core/weights/weightText';
import { fromOunces } from '#/core/weights/weightUnits';
import type { WeightEntry } from './WeightEntry';

/**
 * Names each weighing by its day and weight: the lists have nothing else by which a later answer of the server could
 * tell which of them a user has changed.
 */
export function withIds(entries: readonly Omit<WeightEntry, 'id'>[]): WeightEntry[] {
  const counts = new Map<string, number>();
  return entries.map((entry) => {
    const name = `${isoDay(readUserDate(entry.date))} ${entry.pounds ?? entry.weight}`;
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return { id: count ? `${name} ${count}` : name, ...entry };
  });
}

type Weights = Pick<Breeder, 'weight' | 'weight_date' | 'weight_unit'>;

/** The weighings of a record as an editor lists them. Those whose day is unreadable come last. */
export function readWeights({ weight, weight_date, weight_unit }: Weights): WeightEntry[] {
  const entries = withIds(
    (weight || []).map((value, index) => {
      const date = userDate(weight_date?.[index] || Date.now());
      if (weight_unit !== 'Pound/Ounces') return { date, weight: value };
      return { date, weight: weightText(value), pounds: readWeight(value) };
    }),
  );
  return [...entries.filter(({ date }) => date), ...entries.filter(({ date }) => !date)];
}

/** The weighings as the server keeps them: the weights in the record's unit, and beside them their days. */
export function writeWeights(entries: readonly WeightEntry[], unit: string | null | undefined) {
  return {
    weight: entries.map(({ weight, pounds }) =>
      pounds === undefined ? readWeight(weight) : fromOunces(pounds, unit),
    ),
    weight_date: entries.map(({ date }) => dayMillis(date)),
  };
}
