import type { Breeder } from './Breeder';

export type BreederSale = {
  sold: 1 | true;
  value: number | string;
  /** A text in the user's date format; empty when no date was picked. */
  date: string;
};

/** A breeder that left the herd by slaughter, its weights and value as the form holds them. */
export type BreederButchering = {
  breeder: Omit<Breeder, 'weight'> & { weight: number | string };
  butchered: 1;
  date: string;
};

/** Takes a butchering back. */
export type ButcheringUndo = { breeders: Breeder | Breeder[]; butchered: 0 };
