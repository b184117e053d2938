import { useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { saveLitter } from '#/api/litters/saveLitter';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { useEdit } from '#/core/records/useEdit';
import { LitterDays } from './LitterDays';
import { ParentFields } from './ParentFields';
import { BreedField } from '#/ui/fields/BreedField';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { changedLitter, entriesOf, missingEntries } from './litterEntries';

type LitterEditorModalProps = {
  litter: Litter;
  /** One of the two is told of the saved litter: a list to be loaded again, or whoever shows the litter itself. */
  loadLitters?: (status: string) => void;
  updateLitterInfo?: (litter: Litter) => void;
  closeModal: () => void;
  /** A screen has its own way back, in place of a sheet's "Cancel". */
  as?: 'screen' | 'sheet';
};

const texts = [
  { key: 'prefix', label: 'Prefix', help: HelperText.Prefix, autoCapitalize: 'characters' },
  { key: 'cage', label: 'Cage', help: HelperText.Cage, autoCapitalize: 'characters' },
] as const;

/** Changes a litter. Its kits are counted by the server. */
export function LitterEditorModal({ litter, closeModal, as = 'sheet', ...told }: LitterEditorModalProps) {
  const { entries, edit, change } = useEdit(() => entriesOf(litter));
  const [showsErrors, setShowsErrors] = useState(false);
  const missing = missingEntries(entries);
  const errors: Partial<typeof missing> = showsErrors ? missing : {};

  const { save, isSaving } = useSave<void, Litter>({
    check() {
      const isIncomplete = Boolean(missing.given_id);
      setShowsErrors(isIncomplete);
      return !isIncomplete;
    },
    request: () => saveLitter(litter.id, (newest) => changedLitter(newest, edit)),
    after(saved) {
      AppAlert.show('Success', 'Litter save successfully');
      AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
      AppEventBus.publish(EventSubscription.RefreshDashboard);
      closeModal();
      if (told.loadLitters) told.loadLitters('Active');
      else
        told.updateLitterInfo?.({
          ...litter,
          ...saved,
          parents: saved?.parents ?? [entries.buck, entries.doe].flatMap((one) => one ?? []),
        });
    },
  });

  return (
    <FormFrame
      savesBelow
      as={as}
      closing={as === 'sheet' ? 'Cancel' : 'Back'}
      save={{ isSaving, onPress: () => void save() }}
      title="Edit Litter"
      onClose={closeModal}
    >
      <BreedField value={entries.breed} onChange={(breed) => change({ breed })} />
      <ParentFields parents={entries} onChoose={change} />
      <RecordTextFields
        fields={[
          { key: 'given_id', label: 'Litter ID', help: HelperText.LitterID, error: errors.given_id },
          ...texts,
        ]}
        record={entries}
        onChange={(key, text) => change({ [key]: text })}
      />
      <RecordTextFields
        fields={[
          { key: 'kits_live', label: '# Live Kits', editable: false, error: errors.kits_live },
          { key: 'kits_died', label: '# Dead Kits', editable: false },
        ]}
        record={entries}
        onChange={() => {}}
      />
      <LitterDays record={entries} onChange={change} />
    </FormFrame>
  );
}
