import type { Day } from '#/core/dates/Day';

/** The birth of a plan's litter; the server creates the litter from it. */
export type BirthReport = {
  breedplan: number;
  born: Day;
  given_id: string;
  kits_amount: string;
  dead_kits_amount: string;
  notes: string;
  breed_chain_id: number | null;
};
