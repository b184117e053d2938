import type { Kit } from '#/api/kits/Kit';
import { splitDecimalPounds, totalOunces } from '#/core/weights/ounces';
import { readFigure } from '#/core/figures/readFigure';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import { averageOf } from './averageOf';

/** What stands in the weight fields of a kit or a group: two for pounds and ounces, else one. */
export type TypedWeight = WeightTexts | string;

/** The weight as the server reads it; null without a number. "2.5" pounds count as 2 pounds and 8 ounces. */
export function enteredWeight(entry: TypedWeight): number | string | null {
  if (typeof entry === 'string') return readFigure(entry, 'measure') || null;
  const { pounds, ounces } = splitDecimalPounds(entry.pounds) ?? entry;
  const total = totalOunces(pounds, ounces);
  return Number.isNaN(total) || !(pounds || ounces) ? null : total;
}

/** The kit with its new weight. One that was not weighed goes along with the weight that it had. */
export const weighedKit = (kit: Kit, entry: TypedWeight | undefined, at: number): Kit => ({
  ...kit,
  current_weight: enteredWeight(entry ?? '') ?? kit.current_weight,
  current_weight_date: String(at),
});

/** What each kit weighs when all were weighed together; empty while that can't be told. */
export function averageWeight(total: TypedWeight, count: number): string {
  if (typeof total === 'string') return averageOf(total, count);
  const entry = splitDecimalPounds(total.pounds) ?? total;
  const [pounds, ounces] = [averageOf(entry.pounds, count), averageOf(entry.ounces, count, 0)];
  // Whole pounds have no ounces to share, and light kits no pounds.
  return [pounds && `${pounds} lbs`, ounces && `${ounces} oz`].filter(Boolean).join(' ');
}
