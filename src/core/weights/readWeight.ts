import { typedWeight } from './typedWeight';

export type StoredWeight = number | string | null | undefined;

/** A weight as records have it: a number, or a text such as "2.5 kg". NaN for none. */
export function readWeight(weight: StoredWeight) {
  return typeof weight === 'number' ? weight : typedWeight((weight ?? '').replace(/[a-z-]+\s*$/i, ''));
}
