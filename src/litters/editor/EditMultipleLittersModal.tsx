import { useState } from 'react';

import { LitterService } from '#/api/litters/LitterService';
import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { DatePickerNew } from '#/ui/dates/DatePickerNew';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { sentDay } from './sentDay';

type EditMultipleLittersModalProps = {
  /** The ids of the litters. */
  litter: Id[];
  loadLitters: (status: string) => void;
  closeModal: () => void;
};

const empty = { prefix: '', bred: '', born: '', breed: '', cage: '', notes: '' };

const dates = [
  { key: 'bred', title: 'Bred' },
  { key: 'born', title: 'Born' },
] as const;

/** What a sheet holds to change several litters at once. */
export function EditMultipleLittersModal({ litter, loadLitters, closeModal }: EditMultipleLittersModalProps) {
  const [entries, setEntries] = useState(empty);
  const change = (members: Partial<typeof empty>) => setEntries((before) => ({ ...before, ...members }));
  const { save, isSaving } = useSave<void, Outcome>({
    request: () => {
      const { prefix, bred, born, breed, cage, notes } = entries;
      return LitterService.getMultipleLitter({
        litters: litter,
        prefix,
        bred: sentDay(bred),
        born: sentDay(born),
        breed,
        cage,
        notes,
      });
    },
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
      title="Edit Multiple Litters"
      onClose={closeModal}
    >
      <RecordTextFields
        fields={[{ key: 'prefix', label: 'Prefix', help: HelperText.Prefix, autoCapitalize: 'characters' }]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
      {dates.map(({ key, title }) => (
        <DatePickerNew
          key={key}
          infoview
          showCalendar
          date={entries[key]}
          helperText={HelperText[title]}
          showArrow={false}
          title={title}
          onChange={(day) => change({ [key]: day })}
        />
      ))}
      <AppSearchableDropDown
        infoview
        helperText={HelperText.Breed}
        label="Breed"
        value={entries.breed}
        onChangeText={(breed) => change({ breed })}
      />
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
