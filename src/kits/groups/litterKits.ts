import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import { getLitter, setLitter } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** The kits of a litter that can be weighed, sold or butchered. */
export const litterKits: RecordSource<Id, Kit[]> = {
  async read(litterId) {
    const kits = await getLitter(litterId);
    // An empty copy is none: butchered kits are taken out of it, and may have been brought back since.
    return kits?.length ? kits : null;
  },
  ask: LitterService.getLitterWeigh,
  write: setLitter,
};
