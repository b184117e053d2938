import { useState } from 'react';

import { LitterService } from '#/api/litters/LitterService';
import type { Id, Sex } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { useSave } from '#/core/hooks/useSave';
import { SexField } from '#/kits/SexField';
import { BreedField } from '#/ui/fields/BreedField';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { countMarked } from '#/ui/lists/countMarked';

type EditMultipleKitsFormProps = {
  /** The ids of the kits. */
  kits: Id[];
  loadLitters: () => void;
  closeModal: () => void;
};

type Entries = Record<'prefix' | 'name' | 'color' | 'breed' | 'cage', string> & { sex: Sex | '' };

const untouched: Entries = { prefix: '', name: '', color: '', breed: '', cage: '', sex: '' };

/** What a sheet holds to give several kits something in common. */
export function EditMultipleKitsForm({ kits, loadLitters, closeModal }: EditMultipleKitsFormProps) {
  const [entries, setEntries] = useState(untouched);
  const change = (members: Partial<Entries>) => setEntries((before) => ({ ...before, ...members }));
  const { save, isSaving } = useSave({
    request: () => LitterService.setMultipleKits({ kits, ...entries }),
    isAccepted: (data) => Boolean(data?.status),
    refusal:
      'There was a problem saving your Kit. Please try again or contact Support if you continue to see this error.',
    after() {
      AppAlert.show('Success', 'Kit save successfully');
      loadLitters();
      closeModal();
    },
  });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, onPress: () => void save() }}
      subject={countMarked(kits.length, 'kit')}
      title="Edit Multiple Kits"
      onClose={closeModal}
    >
      <RecordTextFields
        fields={[
          { key: 'prefix', label: 'Prefix', help: HelperText.Prefix },
          { key: 'name', label: 'Name', help: HelperText.Name },
          { key: 'color', label: 'Color', help: HelperText.Color },
        ]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
      <BreedField value={entries.breed} onChange={(breed) => change({ breed })} />
      <RecordTextFields
        fields={[{ key: 'cage', label: 'Cage', help: HelperText.Cage }]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
      <SexField sex={entries.sex} onChange={(sex) => change({ sex })} />
    </FormFrame>
  );
}
