import { CageCardService } from '#/api/cages/CageCardService';
import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** The kits of a cage that can be weighed, sold or butchered. */
export const cageKits: RecordSource<Id, Kit[]> = {
  ask: CageCardService.getCageWeigth,
};
