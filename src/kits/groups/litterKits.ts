import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import { getLitter, setLitter } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** The kits of a litter that can be weighed, sold or butchered. */
export const litterKits: RecordSource<Id, Kit[]> = {
  read: getLitter,
  ask: LitterService.getLitterWeigh,
  recordOf: (kits) => (Array.isArray(kits) ? kits : null),
  write: setLitter,
};
