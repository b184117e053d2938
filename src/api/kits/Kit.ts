import type { Breeder } from '#/api/breeders/Breeder';
import type { ImageRef } from '#/api/images/ImageRef';
import type { Litter } from '#/api/litters/Litter';
import type { Flag, Sex } from '#/api/records';

/** A young rabbit of a litter. A butchered kit has `alive` 0 and `survived` 1, a dead one a `death_reason`. */
export type Kit = {
  id: number;
  /** The kit's number within its litter. */
  given_id?: string | null;
  name?: string | null;
  prefix?: string | null;
  breed?: string | null;
  color?: string | null;
  cage?: string | null;
  sex?: Sex | '' | null;
  notes?: string | null;

  /** One entry a weighing, total ounces where `weight_unit_short` is "lbs-oz"; null when never weighed. */
  weight?: (number | string)[] | null;
  /** The day of each weighing in milliseconds, parallel to `weight`. */
  weight_date?: (number | null)[] | null;
  /** Each weighing as a text, parallel to `weight`. */
  weight_slug_array?: string[] | null;
  weight_unit?: string | null;
  weight_unit_short?: string | null;
  current_weight?: number | string | null;
  current_weight_date?: number | string | null;
  butcher_weight?: number | string | null;
  butcher_value?: number | string | null;
  butcher_weight_slug?: string | null;

  alive?: Flag;
  survived?: Flag;
  is_butchered?: Flag;
  death_reason?: string | null;
  sold_at?: string | null;
  culled?: Flag;
  archived?: Flag;
  /** The kit has become a breeder, `breeder`. */
  improved?: Flag;
  breeder?: Breeder | null;

  /** The kit lives in another litter than it was born in. */
  foster?: Flag;
  litter_id?: number;
  litter?: Litter | null;
  original_litter_id?: number;
  original_litter?: Litter | null;

  image?: ImageRef | null;
  images?: ImageRef[] | null;
  /** Names the public page of the pedigree. */
  token?: string | null;
  level?: string;
};
