import type { Breeder } from '#/api/breeders/Breeder';
import { dayMillis, userDate } from '#/core/dates/userDate';
import { readWeight } from '#/core/weights/readWeight';
import { weightText } from '#/core/weights/weightText';
import { fromOunces } from '#/core/weights/weightUnits';
import type { WeightEntry } from './WeightEntry';

type Weights = Pick<Breeder, 'weight' | 'weight_date' | 'weight_unit'>;

/** The weighings of a record as an editor lists them. Those whose day is unreadable come last. */
export function readWeights({ weight, weight_date, weight_unit }: Weights): WeightEntry[] {
  const entries = (weight || []).map((value, id): WeightEntry => {
    const date = userDate(weight_date?.[id] || Date.now());
    if (weight_unit !== 'Pound/Ounces') return { id, date, weight: value };
    return { id, date, weight: weightText(value), pounds: readWeight(value) };
  });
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
