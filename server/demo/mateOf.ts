import type { Breeder } from '../records/Barn';
import { daysBetween } from '../records/days';

const areClose = (one: Breeder, other: Breeder) =>
  [one.father_id, one.mother_id].includes(other.id) ||
  [other.father_id, other.mother_id].includes(one.id) ||
  (!!one.mother_id && one.mother_id === other.mother_id);

/** The buck of the doe's breed that suits her best: neither parent, child nor sibling, and near in age. */
export function mateOf(doe: Breeder, breeders: Breeder[]): Breeder | undefined {
  const distance = (buck: Breeder) =>
    Math.abs(daysBetween(buck.date_of_birth ?? '2000-01-01', doe.date_of_birth ?? '2000-01-01'));
  return breeders
    .filter((buck) => buck.sex === 'buck' && buck.breed === doe.breed && !areClose(doe, buck))
    .sort((one, other) => distance(one) - distance(other))[0];
}
