import type { Id, Sex } from '#/api/records';
import { SortBy } from '#/core/helpers/SortBy';
import type { Breeder, BreederList } from './Breeder';
import { breederLabel } from './breederLabel';

/** A breeder as a picker offers it. */
export type BreederChoice = Breeder & { searchName: string };

type Rules = {
  /** Both sexes when left out, bucks first. */
  sex?: Sex;
  /** Breeders with one of these set are not offered. */
  without?: readonly ('archived' | 'butchered' | 'died' | 'sold_at')[];
  withoutIds?: readonly (Id | null | undefined)[];
  /** By "code", capitals stand before small letters. */
  order?: 'name' | 'searchName' | 'code';
};

const byCode = (one: Breeder, other: Breeder) =>
  Number(one.name > other.name) - Number(one.name < other.name);

/** What a picker offers of the rabbitry's breeders. */
export function breederChoices({ bucks, does }: BreederList, rules: Rules): BreederChoice[] {
  const { sex, without = [], order = 'searchName' } = rules;
  const leftOut = new Set(rules.withoutIds?.map(String));
  return [...(sex === 'doe' ? [] : (bucks ?? [])), ...(sex === 'buck' ? [] : (does ?? []))]
    .filter((breeder) => !leftOut.has(String(breeder.id)) && !without.some((status) => breeder[status]))
    .map((breeder) => ({ ...breeder, searchName: breederLabel(breeder) }))
    .sort(order === 'code' ? byCode : SortBy(order));
}

/** The first row of pickers that can take a choice back. */
export const noBreeder = { id: 0, name: 'None', value: null } as const;
