import { BreederService } from '#/api/breeders/BreederService';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { accepted, type Answer } from '#/core/requests/Answer';
import type { PedigreeBody, PedigreeEntry } from './PedigreeTree';

/** Saves a change of a pedigree's entry, which `change` makes of the entry that the server has now. */
export const savePedigreeEntry = (entry: PedigreeEntry, change: (newest: PedigreeEntry) => PedigreeBody) =>
  readModifyWrite(
    {
      record: `pedigree entry ${entry.id ?? entry.rabbit_breeder_id}`,
      ask: () => askEntry(entry),
      send: BreederService.savePedigree,
    },
    change,
  );

/** The server sends a single entry without its place in the tree. An entry without an id isn't stored there yet. */
async function askEntry(entry: PedigreeEntry): Promise<Answer<PedigreeEntry>> {
  if (!entry.id) return accepted(entry);
  const answer = await BreederService.getPedigree(entry.id);
  return { ...answer, data: answer.data && { ...entry, ...answer.data, level: entry.level } };
}
