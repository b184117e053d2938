import type { Breeder } from '#/api/breeders/Breeder';
import type { GenotypeAlleles } from '#/api/breeders/GenotypeAlleles';
import type { ImageRef } from '#/api/images/ImageRef';
import type { Kit } from '#/api/kits/Kit';
import type { Sex } from '#/api/records';
import type { WithDays } from '#/core/dates/Day';

/** One animal of a pedigree. */
export type PedigreeEntry = GenotypeAlleles & {
  id?: number;
  /** The place in the tree: "me", or generation and slot, such as "g3.f2". */
  level: string;
  prefix?: string | null;
  name?: string | null;
  custom_id?: string | null;
  sex?: Sex | '' | null;
  breed?: string | null;
  color?: string | null;
  day_of_birth?: string | null;
  born?: string | null;
  aquired?: string | null;
  legs?: string | null;
  registration_number?: string | null;
  champion_number?: string | null;
  /** Total ounces where `weight_unit` is "Pound/Ounces". */
  weight?: number | string | null;
  weight_unit?: string | null;
  weight_slug?: string | null;
  weight_date?: number | null;
  image?: ImageRef | null;
  /** The JSON text of a list of texts. */
  notes?: string | null;
  new_notes?: { value: string }[];
  /** The breeder of this account that the ancestor is. */
  rabbit_breeders_id?: number | null;
  rabbit_breeder_id?: number;
  breeder?: Breeder;
  kit?: Kit;
};

/** What a save sends: the whole entry. */
export type PedigreeBody = WithDays<PedigreeEntry, 'day_of_birth' | 'born' | 'aquired'>;

/**
 * The ancestors under f1, m1, f2, m2 ...: fK and mK are the parents of the K-th entry of the generation before. One that
 * nobody knows may be null.
 */
export type PedigreeGeneration = Record<string, PedigreeEntry | null>;

/** The pedigree of the animal `g1`, as many generations deep as were asked for. */
export type PedigreeTree = {
  g1?: PedigreeEntry;
  g2?: PedigreeGeneration;
  g3?: PedigreeGeneration;
  g4?: PedigreeGeneration;
  g5?: PedigreeGeneration;
  g6?: PedigreeGeneration;
  g7?: PedigreeGeneration;
  g8?: PedigreeGeneration;
};
