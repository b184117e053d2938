import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { getLittersList, setLittersList } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** The litters of the rabbitry that aren't archived, for pickers. */
export const litterListSource: RecordSource<undefined, Litter[]> = {
  read: getLittersList,
  ask: () => LitterService.getLittersList(),
  write: setLittersList,
};
