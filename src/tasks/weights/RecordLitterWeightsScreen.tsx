import { useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { litterTitle } from '#/litters/litterTitle';
import { LitterChoiceSheet } from '#/litters/pickers/LitterChoiceSheet';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { LitterWeighing } from './LitterWeighing';

export type RecordLitterWeightsScreenProps = {
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** The weighing task, when it brings the kits along. */
  task?: Task;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to weigh the kits of a litter. */
export function RecordLitterWeightsScreen({ litter, ...form }: RecordLitterWeightsScreenProps) {
  const [picked, pick] = useState(litter ?? null);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      {/* What was entered belongs to the kits of one litter. */}
      <LitterWeighing
        key={picked?.id}
        {...form}
        litter={picked}
        subject={
          <PickerButton
            isDisabled={litter !== undefined}
            title="Litter"
            value={picked ? litterTitle(picked) : ''}
            onPress={() => setChoosing(true)}
          />
        }
        title={litter ? 'Record Litter Weight' : 'Add Litter Weight'}
      />
      {!litter && (
        <LitterChoiceSheet
          nameOf={litterTitle}
          visible={isChoosing}
          onClose={() => setChoosing(false)}
          onSelect={pick}
        />
      )}
    </>
  );
}
