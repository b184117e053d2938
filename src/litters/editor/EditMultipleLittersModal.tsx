import { useState } from 'react';

import { LitterService } from '#/api/litters/LitterService';
import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { Day } from '#/core/dates/Day';
import { useSave } from '#/core/hooks/useSave';
import { BreedField } from '#/ui/fields/BreedField';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { countMarked } from '#/ui/lists/countMarked';
import { LitterDays } from './LitterDays';

type EditMultipleLittersModalProps = {
  /** The ids of the litters. */
  litter: Id[];
  loadLitters: (status: string) => void;
  closeModal: () => void;
};

type Entries = Record<'prefix' | 'breed' | 'cage' | 'notes', string> & Record<'bred' | 'born', Day | null>;

const empty: Entries = { prefix: '', bred: null, born: null, breed: '', cage: '', notes: '' };

/** What a sheet holds to change several litters at once. */
export function EditMultipleLittersModal({ litter, loadLitters, closeModal }: EditMultipleLittersModalProps) {
  const [entries, setEntries] = useState(empty);
  const change = (members: Partial<Entries>) => setEntries((before) => ({ ...before, ...members }));
  const { save, isSaving } = useSave<void, Outcome>({
    request: () => LitterService.getMultipleLitter({ litters: litter, ...entries }),
    isAccepted: (data) => Boolean(data?.status),
    refusal:
      'There was a problem saving your litters. Please try again or contact Support if you continue to see this error.',
    after() {
      loadLitters('Active');
      AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
      closeModal();
      AppAlert.show('Success', 'Litter save successfully');
    },
  });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, onPress: () => void save() }}
      subject={countMarked(litter.length, 'litter')}
      title="Edit Multiple Litters"
      onClose={closeModal}
    >
      <RecordTextFields
        fields={[{ key: 'prefix', label: 'Prefix', help: HelperText.Prefix, autoCapitalize: 'characters' }]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
      <LitterDays record={entries} onChange={change} />
      <BreedField value={entries.breed} onChange={(breed) => change({ breed })} />
      <RecordTextFields
        fields={[
          { key: 'cage', label: 'Cage', help: HelperText.Cage, autoCapitalize: 'characters' },
          { key: 'notes', label: 'Notes', help: HelperText.Notes },
        ]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
    </FormFrame>
  );
}
