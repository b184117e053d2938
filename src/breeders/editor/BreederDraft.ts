import type { Breeder } from '#/api/breeders/Breeder';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { readWeights } from '#/ui/weights/weightLists';
import { readAlleles, type Alleles } from './alleles';

/** A breeder while it is edited. Its `category_id` is "new" for a category that the user has just named. */
export type BreederDraft = Partial<Breeder> & {
  /** The weighings; without them, the lists of the record stay as they are. */
  weight_data?: WeightEntry[];
  /** The genotype; without it, likewise. */
  alleles?: Alleles;
};

export const newDraft = (): BreederDraft => ({
  prefix: GlobalSettings.DefaultPrefix ?? '',
  name: '',
  tattoo: '',
  cage: '',
  breed: GlobalSettings.DefaultBreed ?? '',
  color: '',
  registration_number: '',
  champion_number: '',
  legs: '',
  weight_data: [],
  alleles: readAlleles({}),
});

export const draftOf = (breeder: Breeder): BreederDraft => ({
  ...breeder,
  weight_data: readWeights(breeder),
  alleles: readAlleles(breeder),
});
