import type { Breeder } from '#/api/breeders/Breeder';
import { readIsoDay, readUserDate, userDate } from '#/core/dates/userDate';

const isSet = (flag: unknown) => Number(flag) === 1;

/** The day of a status change, which the server stamps and the app itself writes in the user's way. */
function statusDay(text: string | null | undefined) {
  if (!text) return '--';
  return userDate(readUserDate(text) ?? readIsoDay(text.slice(0, 10))) || text;
}

export function statusText(breeder: Breeder): string {
  if (breeder.pregnant) return 'Active Pregnant';
  if (breeder.sold_at) return `Sold (${statusDay(breeder.sold_at)})`;
  if (isSet(breeder.died)) return `Died (${statusDay(breeder.died_at)})`;
  if (isSet(breeder.archived)) return 'Archived';
  if (isSet(breeder.butchered)) return `Butchered (${statusDay(breeder.butchered_at)})`;
  return isSet(breeder.culled) ? 'Culled' : 'Active';
}

/** A parent that isn't one of the rabbitry's breeders may still stand in the pedigree. */
export function parentName(breeder: Breeder, parent: 'father' | 'mother'): string {
  const own = breeder[parent];
  const ancestors = breeder[`pedigree_${parent}`];
  // A breeder that came with another record says nothing of its parents.
  if (own === undefined && !ancestors) return '--';
  return (own ? own.name : ancestors?.[0]?.name) || 'Unknown';
}

export function genotypeText({ genotype, v_w_du_genotype }: Breeder): string {
  return [genotype?.join(' ') || '--', v_w_du_genotype?.join(' ') ?? ''].join(' ').trimEnd();
}

type Fact = readonly [title: string, value: string | number | null | undefined];

export const mainFacts = (breeder: Breeder): Fact[] => [
  ['Status', statusText(breeder)],
  ['Cage', breeder.cage],
  ['Weight', breeder.weight_slug],
  ['Breed', breeder.breed],
  ['Color', breeder.color],
  ['Acquired', breeder.aquired],
  ['Born', breeder.date_of_birth],
  ['Age', breeder.age],
  ['Legs', breeder.legs],
  ['Reg#', breeder.registration_number],
  ['Champ#', breeder.champion_number],
];

export const furtherFacts = (breeder: Breeder): Fact[] => [
  ['Genotype', genotypeText(breeder)],
  ...(isSet(breeder.butchered)
    ? ([
        ['Butchered weight', breeder.butchered_weight_slug],
        ['Butchered date', statusDay(breeder.butchered_at)],
      ] as const)
    : []),
];
