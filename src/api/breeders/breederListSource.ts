import { getBreedersList, setBreedersList } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import type { BreederList } from './Breeder';
import { BreederService } from './BreederService';

/** All bucks and does of the rabbitry, whatever their status, for pickers and forms. */
export const breederListSource: RecordSource<undefined, BreederList> = {
  read: getBreedersList,
  ask: () => BreederService.getBreederList(),
  recordOf: (list) => (list.bucks && list.does ? list : null),
  write: setBreedersList,
};
