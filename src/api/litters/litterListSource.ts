import { getLittersList, setLittersList } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import type { Litter } from './Litter';
import { LitterService } from './LitterService';

/** The litters of the rabbitry that aren't archived, for pickers. */
export const litterListSource: RecordSource<undefined, Litter[]> = {
  read: getLittersList,
  ask: () => LitterService.getLittersList(),
  write: setLittersList,
};
