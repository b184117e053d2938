import type { Id } from '#/api/records';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import type { Litter } from './Litter';
import { litterRecord, LitterService } from './LitterService';

/** Saves a change of a litter, which `change` makes of the record that the server has now. */
export const saveLitter = (id: Id, change: (newest: Litter) => Parameters<typeof LitterService.update>[0]) =>
  readModifyWrite(
    { record: litterRecord(id), ask: () => LitterService.getLitter(id), send: LitterService.update },
    change,
  );
