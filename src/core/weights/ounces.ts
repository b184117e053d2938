import { readWeight, type Weight } from '#/core/weights/readWeight';

const ouncesPerPound = 16;

const orNothing = (weight: Weight) =>
  weight === '' || weight === null || weight === undefined ? 0 : readWeight(weight);

/**
 * What two fields for pounds and ounces weigh together. An empty field weighs nothing; one without a number gives NaN.
 * With `wholePounds` the decimals of the pounds don't count: they belong into the ounces field.
 */
export function totalOunces(pounds: Weight, ounces: Weight, { wholePounds = false } = {}) {
  const entered = orNothing(pounds);
  return ouncesPerPound * (wholePounds ? Math.trunc(entered) : entered) + orNothing(ounces);
}

/** The texts of both fields for pounds entered as a decimal; null while no digit follows the point. */
export function splitDecimalPounds(text: string) {
  const [, pounds, decimals] = /^\s*(\d*)[.,](\d+)/.exec(text) ?? [];
  if (pounds === undefined) return null;
  return { pounds, ounces: String(ouncesPerPound * Number(`0.${decimals}`)) };
}

/** A weight held in ounces as pounds and what remains; no weight is none of both. */
export function toPoundsAndOunces(total: Weight) {
  const entered = readWeight(total) || 0;
  const pounds = Math.floor(entered / ouncesPerPound);
  // 35.1 less 32 is 3.1000000000000014 to a computer.
  return { pounds, ounces: Number((entered - ouncesPerPound * pounds).toFixed(10)) };
}
