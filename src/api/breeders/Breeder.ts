import type { ImageRef } from '#/api/images/ImageRef';
import type { Flag, Sex } from '#/api/records';
import type { WithDays } from '#/core/dates/Day';
import type { Weight } from '#/core/weights/weightUnits';
import type { GenotypeAlleles } from './GenotypeAlleles';
import type { NoteBody, NoteEntry } from './NoteEntry';

/** A breeding rabbit. Dates are texts in the user's date format. */
export type Breeder = GenotypeAlleles & {
  id: number;
  prefix?: string | null;
  name: string;
  /** The ID that the user gave the rabbit. */
  tattoo?: string | null;
  sex: Sex | '';
  cage?: string | null;
  breed?: string | null;
  color?: string | null;
  date_of_birth?: string | null;
  aquired?: string | null;
  registration_number?: string | null;
  champion_number?: string | null;
  legs?: string | null;
  /** A JSON text with the values of `new_notes`. */
  notes?: string | null;
  new_notes?: NoteEntry[] | null;
  /** What was noted on the breeder's tasks. */
  event_notes?: { name: string; date?: string | null; notes: string }[] | null;
  category_id?: number | string | null;
  category_name?: string | null;
  father_id?: number | string | null;
  mother_id?: number | string | null;
  father?: Breeder | null;
  mother?: Breeder | null;
  /** The parents as the pedigree names them; at most the first entry is of use. */
  pedigree_father?: { name?: string | null }[] | null;
  pedigree_mother?: { name?: string | null }[] | null;

  /** One number a weighing, total ounces where `weight_unit` is "Pound/Ounces". */
  weight?: number[] | null;
  /** The day of each weighing in milliseconds, parallel to `weight`. */
  weight_date?: (number | null)[] | null;
  weight_unit?: string | null;
  weight_slug?: string | null;
  butcher_weight?: number | string | null;
  butchered_weight_slug?: string | null;
  butcher_value?: number | string | null;
  /** The date of the earliest weight has to be asked for before the next save. */
  is_existing_weight_date?: Flag | boolean;

  image?: ImageRef | null;
  images?: ImageRef[] | null;

  archived?: Flag;
  culled?: Flag;
  died?: Flag;
  butchered?: Flag;
  pregnant?: Flag;
  sold_at?: string | null;
  died_at?: string | null;
  butchered_at?: string | null;
  death_reason?: string | null;

  /** Names the public page of the pedigree. */
  token?: string | null;
  age?: string | null;
  litters_count?: number | null;
  kits?: number | null;
  live_kits?: number | null;
};

/** What a save sends: the members that the form sets, or the whole record. */
export type BreederBody = Omit<
  Partial<WithDays<Breeder, 'date_of_birth' | 'aquired'>>,
  'weight' | 'new_notes'
> & {
  /** The note that was just written, where notes are saved. */
  new_notes?: NoteBody[] | NoteBody | null;
  /** Numbers in the record's unit, where it has one. 0 for a breeder that was never weighed. */
  weight?: (number | Weight | null)[] | 0 | null;
  update_weight_format?: boolean;
};

/** The rabbitry's breeders as the pickers take them, whatever their status. */
export type BreederList = { bucks: Breeder[]; does: Breeder[] };
