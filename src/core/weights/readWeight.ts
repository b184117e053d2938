export type Weight = number | string | null | undefined;

/** The number a text begins with, or NaN. Many keyboards offer a comma for the point. */
export function readWeight(weight: Weight) {
  return typeof weight === 'number' ? weight : Number.parseFloat((weight ?? '').replace(',', '.'));
}
