import { toPoundsAndOunces } from '#/core/weights/ounces';
import { readWeight, type StoredWeight } from '#/core/weights/readWeight';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** Ounces as "2 lbs 3 oz", always with both; with `fixed`, ounces other than 0 have two decimals. */
export function weightText(total: StoredWeight, fixed = false) {
  const { pounds, ounces } = toPoundsAndOunces(total);
  return `${pounds} lbs ${fixed && ounces ? ounces.toFixed(2) : ounces} oz`;
}

/** A stored weight in the user's unit; the empty text for what is no number. */
export function GetWeightWithUnit(weight: StoredWeight, fixed = false) {
  const rounded = Number(readWeight(weight).toFixed(2));
  if (Number.isNaN(rounded)) return '';
  const unit = GlobalSettings.WeightUnit ?? '';
  if (unit !== 'lbs-oz') return `${fixed ? rounded.toFixed(2) : rounded} ${unit}`.trimEnd();
  const { pounds, ounces } = toPoundsAndOunces(rounded);
  return ounces ? weightText(rounded, fixed) : `${pounds} lbs`;
}
