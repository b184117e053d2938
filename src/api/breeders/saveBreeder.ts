import type { Id } from '#/api/records';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import type { Breeder, BreederBody } from './Breeder';
import { breederRecord, BreederService } from './BreederService';

/** Saves a change of a breeder, which `change` makes of the record that the server has now. */
export const saveBreeder = (id: Id, change: (newest: Breeder) => BreederBody & { id: Id }) =>
  readModifyWrite(
    {
      record: breederRecord(id),
      ask: () => BreederService.getBreeder(id),
      send: BreederService.update,
    },
    change,
  );
