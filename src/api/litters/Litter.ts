import type { Breeder } from '#/api/breeders/Breeder';
import type { NoteBody, NoteEntry } from '#/api/breeders/NoteEntry';
import type { Flag } from '#/api/records';
import type { WithDays } from '#/core/dates/Day';

/** A litter. Its counts and summaries are the server's; dates are texts in the user's date format. */
export type Litter = {
  id: number;
  /** The number that the user gave the litter. */
  given_id: string;
  prefix?: string | null;
  breed?: string | null;
  cage?: string | null;
  bred?: string | null;
  born?: string | null;
  /** The buck and the doe, told apart by `sex`. Either may be missing. */
  parents?: Breeder[];
  father_id?: number | string | null;
  mother_id?: number | string | null;

  kits_amount?: number | null;
  kits_died?: number | null;
  kits_live?: number | null;
  kitsForButchCount?: number | null;
  survival_rate?: number | null;
  total_weight?: number | string | null;
  total_weight_slug?: string | null;
  average_weight_slug?: string | null;
  age?: string | null;
  /** "lbs-oz" counts in total ounces. */
  weight_unit_short?: string | null;

  archived?: Flag;
  /** A moment, beginning with the day as "YYYY-MM-DD". */
  archived_at?: string | null;
  butchered?: Flag;
  died?: Flag;
  culled?: Flag;
  sold_at?: string | null;

  notes?: string | null;
  new_notes?: NoteEntry[] | null;
};

/** What a save sends: the members that the form sets, or the whole record. */
export type LitterBody = Partial<Omit<WithDays<Litter, 'bred' | 'born'>, 'new_notes'>> & {
  new_notes?: NoteBody[] | null;
};
