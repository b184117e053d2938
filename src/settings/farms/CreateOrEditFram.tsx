/*
 * Fills a sheet with the three texts of a farm and saves them, either as a new farm or as a change
 * to the one given. The presence of fram decides the request, the title and the success message
 * alike.
 */
import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { saveFarm } from './saveFarm';

type CreateOrEditFramProps = {
  /** Without one a new farm is created. */
  fram?: Farm;
  loadFrams: () => void;
  closeModal: () => void;
};

/**
 * Missing values become empty strings, so the inputs always have a text to show.
 */
const textsOf = (farm?: Farm) => ({
  location: farm?.location ?? '',
  name: farm?.name ?? '',
  notes: farm?.notes ?? '',
});

/** What a sheet holds to add a farm, or to change one. */
export function CreateOrEditFram({ fram, loadFrams, closeModal }: CreateOrEditFramProps) {
  const { entries, edit, change } = useEdit(() => textsOf(fram));
  const { save, isSaving } = useSave({
    // A change is passed to saveFarm as a function, which applies the edit to the texts of
    // whichever farm it is handed rather than to the one shown here. A new farm has nothing to
    // merge with, so its entries go whole.
    request: () =>
      fram ? saveFarm(fram, (newest) => applyEdit(textsOf(newest), edit)) : FarmService.addFarms(entries),
    // The sheet is closed before the owner is told to load the farms again.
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
      <AppTextInput isNew label="Farm Name" value={entries.name} onChangeText={(name) => change({ name })} />
      <AppTextInput
        isNew
        label="Location"
        value={entries.location}
        onChangeText={(location) => change({ location })}
      />
      <AppTextInput
        isNewMultiline
        multiline
        label="Notes"
        value={entries.notes}
        onChangeText={(notes) => change({ notes })}
      />
    </FormFrame>
  );
}
