import type { Id } from '#/api/records';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import type { Kit } from './Kit';
import { kitRecord, KitService } from './KitService';

/** Saves a change of a kit, which `change` makes of the record that the server has now. */
export const saveKit = (id: Id, change: (newest: Kit) => Partial<Kit> & { id: Id }) =>
  readModifyWrite({ record: kitRecord(id), ask: () => KitService.get(id), send: KitService.update }, change);
