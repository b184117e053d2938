import { useState } from 'react';

import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';

type CreateOrEditFramProps = {
  /** Without one a new farm is created. */
  fram?: Farm;
  loadFrams: () => void;
  closeModal: () => void;
};

/** What a sheet holds to add a farm, or to change one. */
export function CreateOrEditFram({ fram, loadFrams, closeModal }: CreateOrEditFramProps) {
  const [name, setName] = useState(fram?.name ?? '');
  const [location, setLocation] = useState(fram?.location ?? '');
  const [notes, setNotes] = useState(fram?.notes ?? '');
  const { save, isSaving } = useSave({
    request() {
      const entries = { location, name, notes };
      return fram ? FarmService.editFarms({ id: fram.id, ...entries }) : FarmService.addFarms(entries);
    },
    after() {
      AppAlert.show('Success', `Farm ${fram ? 'updated' : 'created'} successfully`);
      closeModal();
      loadFrams();
    },
  });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, onPress: () => void save() }}
      title={`${fram ? 'Edit' : 'Add New'} Fram`}
      onClose={closeModal}
    >
      <AppTextInput isNew label="Farm Name" value={name} onChangeText={setName} />
      <AppTextInput isNew label="Location" value={location} onChangeText={setLocation} />
      <AppTextInput isNewMultiline multiline label="Notes" value={notes} onChangeText={setNotes} />
    </FormFrame>
  );
}
