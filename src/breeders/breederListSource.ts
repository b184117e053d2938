import type { BreederList } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { getBreedersList, setBreedersList } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** All bucks and does of the rabbitry, whatever their status, for pickers and forms. */
export const breederListSource: RecordSource<undefined, BreederList> = {
  read: getBreedersList,
  ask: () => BreederService.getBreederList(),
  recordOf: (list) => (list.bucks && list.does ? list : null),
  write: setBreedersList,
};
