import type { Breeder } from '#/api/breeders/Breeder';
import { type Day, readDay } from '#/core/dates/Day';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { readWeights } from '#/ui/weights/weightLists';
import { readAlleles, type Alleles } from './alleles';

/**
 * What the form writes into a breeder, as a new one without entries is sent. Every field of the form stands here: the
 * draft, the form and the bodies of creating and editing are made from this list.
 */
export const blankBreeder = {
  category_id: undefined,
  category_name: undefined,
  prefix: '',
  name: '',
  breed: '',
  cage: '',
  tattoo: '',
  sex: '',
  father_id: 0,
  mother_id: 0,
  color: '',
  date_of_birth: null,
  aquired: null,
  registration_number: '',
  champion_number: '',
  legs: '',
} as const satisfies Partial<Breeder>;

type BreederField = keyof typeof blankBreeder;
type BreederDay = 'date_of_birth' | 'aquired';

/** The fields that are typed. */
export type BreederText = Exclude<BreederField, BreederDay>;

/** What a user does to a breeder. Its `category_id` is "new" for a category that has just been named. */
export type BreederEntries = Partial<Alleles> &
  Partial<Omit<Pick<Breeder, BreederField | 'father' | 'mother'>, BreederDay>> & {
    date_of_birth?: Day | null;
    aquired?: Day | null;
    weight_data?: readonly WeightEntry[];
  };

/** A breeder while it is edited, or a new one. */
export type BreederDraft = Partial<Omit<Breeder, BreederDay>> & BreederEntries;

/** What the weight sheet wants to know of a breeder, stored or not. */
export type WeighedBreeder = Omit<BreederDraft, BreederDay>;

export const newDraft = (): BreederDraft => ({
  ...blankBreeder,
  prefix: GlobalSettings.DefaultPrefix ?? '',
  breed: GlobalSettings.DefaultBreed ?? '',
  weight_data: [],
  ...readAlleles({}),
});

/** A stored breeder with the lists of the form. */
export const withLists = <Record extends Breeder>(breeder: Record) => ({
  ...breeder,
  weight_data: readWeights(breeder) as readonly WeightEntry[],
  ...readAlleles(breeder),
});

/** The same for the form, which reads its days. */
export const draftOf = <Record extends Breeder>(breeder: Record) => ({
  ...withLists(breeder),
  date_of_birth: readDay(breeder.date_of_birth),
  aquired: readDay(breeder.aquired),
});
