import { readWeight, type StoredWeight } from '#/core/weights/readWeight';
import { typedWeight } from '#/core/weights/typedWeight';

const ouncesPerPound = 16;

const orNothing = (weight: StoredWeight) =>
  weight === '' || weight === null || weight === undefined ? 0 : typedWeight(weight);

/**
 * What two fields for pounds and ounces weigh together. An empty field weighs nothing; one without a clear number gives NaN.
 * With `wholePounds` the decimals of the pounds don't count: they belong into the ounces field.
 */
export function totalOunces(pounds: StoredWeight, ounces: StoredWeight, { wholePounds = false } = {}) {
  const entered = orNothing(pounds);
  return ouncesPerPound * (wholePounds ? Math.trunc(entered) : entered) + orNothing(ounces);
}

/** The texts of both fields for pounds entered as a decimal; null while no digit follows the point. */
export function splitDecimalPounds(text: string) {
  const [, pounds, decimals] = /^\s*(\d*)[.,](\d+)\s*$/.exec(text) ?? [];
  if (pounds === undefined) return null;
  return { pounds, ounces: String(ouncesPerPound * Number(`0.${decimals}`)) };
}

/** Splits a weight in ounces into pounds and ounces. Without a weight, both are 0. */
export function toPoundsAndOunces(total: StoredWeight) {
  const entered = readWeight(total) || 0;
  const pounds = Math.floor(entered / ouncesPerPound);
  // 35.1 less 32 is 3.1000000000000014 to a computer.
  return { pounds, ounces: Number((entered - ouncesPerPound * pounds).toFixed(10)) };
}
