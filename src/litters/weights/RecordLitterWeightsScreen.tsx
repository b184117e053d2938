import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { litterTitle } from '#/litters/litterTitle';
import { LitterSubject } from '#/litters/pickers/LitterSubject';
import { LitterWeighing } from './LitterWeighing';

type RecordLitterWeightsScreenProps = {
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** The weighing task, when it brings the kits along. */
  task?: Task;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to weigh the kits of a litter. */
export function RecordLitterWeightsScreen({ litter, ...form }: RecordLitterWeightsScreenProps) {
  return (
    <LitterSubject litter={litter} nameOf={litterTitle}>
      {(picked, field) => (
        <LitterWeighing
          {...form}
          litter={picked}
          subject={field}
          title={litter ? 'Record Litter Weight' : 'Add Litter Weight'}
        />
      )}
    </LitterSubject>
  );
}
