import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { sentDay } from './sentDay';

/** What can be seen and changed of a litter. */
export type LitterEntries = {
  breed: string;
  buck: Breeder | undefined;
  doe: Breeder | undefined;
  given_id: string;
  prefix: string;
  cage: string;
  kits_live: string;
  kits_died: string;
  /** Texts in the user's date format. */
  bred: string;
  born: string;
};

export const entriesOf = (litter: Litter): LitterEntries => ({
  breed: litter.breed || GlobalSettings.DefaultBreed || '',
  buck: litter.parents?.find(({ sex }) => sex === 'buck'),
  doe: litter.parents?.find(({ sex }) => sex === 'doe'),
  given_id: litter.given_id ?? '',
  prefix: litter.prefix || GlobalSettings.DefaultPrefix || '',
  cage: litter.cage ?? '',
  kits_live: litter.kits_live ? String(litter.kits_live) : '',
  kits_died: String(litter.kits_died || 0),
  bred: litter.bred ?? '',
  born: litter.born ?? '',
});

/** What each field lacks. Nobody may know the parents, and missing live kits are only pointed out. */
export function missingEntries({ given_id, kits_live }: LitterEntries) {
  return {
    given_id: given_id ? undefined : 'Litter id is required.',
    kits_live: kits_live ? undefined : 'Live Kits amount is required.',
  };
}

/** The whole record goes back to the server, with every field of the form. Only the server counts kits. */
export function changedLitter(litter: Litter, entries: LitterEntries): Litter {
  const { buck, doe, kits_live: _live, kits_died: _died, ...members } = entries;
  return {
    ...litter,
    ...members,
    // An untouched day goes back as it came, even if it can't be read.
    born: entries.born === litter.born ? litter.born || null : sentDay(entries.born),
    bred: entries.bred === litter.bred ? litter.bred || null : sentDay(entries.bred),
    father_id: buck?.id,
    mother_id: doe?.id,
  };
}
