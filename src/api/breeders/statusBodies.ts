import type { Day } from '#/core/dates/Day';
import type { Breeder } from './Breeder';

export type BreederSale = {
  sold: 1 | true;
  value: number | string;
  /** Empty when no day was picked, and left out where none is asked for. */
  date?: Day | '';
};

/** A breeder that left the herd by slaughter, its weights and value as the form holds them. */
export type BreederButchering = {
  breeder: Omit<Breeder, 'weight'> & { weight: number | string };
  butchered: 1;
  date: Day;
};

/** Takes a butchering back. */
export type ButcheringUndo = { breeders: Breeder | Breeder[]; butchered: 0 };
