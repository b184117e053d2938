import type { Kit } from '#/api/kits/Kit';
import type { WeighedKit } from '#/api/kits/kitGroups';
import { readFigure } from '#/core/figures/readFigure';
import { splitDecimalPounds, totalOunces } from '#/core/weights/ounces';
import { readWeight } from '#/core/weights/readWeight';
import type { Weight, WeightUnit } from '#/core/weights/weightUnits';
import { sentWeight } from '#/kits/weighings';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import { averageOf } from './averageOf';

/** What stands in the weight fields of a kit or a group, two for pounds and ounces, with the unit of these fields. */
export type TypedWeight = { typed: WeightTexts | string; unit: WeightUnit };

/** The weight that the fields hold, if any. "2.5" pounds count as 2 pounds and 8 ounces. */
export function enteredWeight({ typed, unit }: TypedWeight): Weight | null {
  const amount = typeof typed === 'string' ? readWeight(typed) : ouncesIn(typed);
  return Number.isNaN(amount) ? null : { amount, unit };
}

function ouncesIn(texts: WeightTexts) {
  const { pounds, ounces } = splitDecimalPounds(texts.pounds) ?? texts;
  return pounds || ounces ? totalOunces(pounds, ounces) : Number.NaN;
}

/** The kit with its new weight. One that was not weighed goes along with the weight that it had. */
export const weighedKit = (kit: Kit, weight: Weight | null, at: number): WeighedKit => ({
  ...kit,
  current_weight: weight ? sentWeight(kit, weight) : kit.current_weight,
  current_weight_date: String(at),
});

/** What each kit weighs when all were weighed together; empty while that can't be told. */
export function averageWeight({ typed: total }: TypedWeight, count: number): string {
  if (typeof total === 'string') return averageOf(readFigure(total, 'measure') ?? '', count);
  const entry = splitDecimalPounds(total.pounds) ?? total;
  const [pounds, ounces] = [averageOf(entry.pounds, count), averageOf(entry.ounces, count, 0)];
  // Whole pounds have no ounces to share, and light kits no pounds.
  return [pounds && `${pounds} lbs`, ounces && `${ounces} oz`].filter(Boolean).join(' ');
}
