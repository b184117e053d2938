import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter, LitterBody } from '#/api/litters/Litter';
import { type Day, readDay } from '#/core/dates/Day';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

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
  bred: Day | null;
  born: Day | null;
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
  bred: readDay(litter.bred),
  born: readDay(litter.born),
});

/** What each field lacks. Nobody may know the parents, and missing live kits are only pointed out. */
export function missingEntries({ given_id, kits_live }: LitterEntries) {
  return {
    given_id: given_id ? undefined : 'Litter id is required.',
    kits_live: kits_live ? undefined : 'Live Kits amount is required.',
  };
}

/** The whole record goes back to the server, with every field of the form. Only the server counts kits. */
export function changedLitter(litter: Litter, edit: Edit<LitterEntries>): LitterBody & { id: number } {
  const [born, bred] = [litter.born || null, litter.bred || null];
  const entries = applyEdit({ ...entriesOf(litter), born, bred }, edit);
  const { buck, doe, kits_live: _live, kits_died: _died, ...members } = entries;
  return {
    ...litter,
    ...members,
    father_id: buck?.id,
    mother_id: doe?.id,
  };
}
