import { useState } from 'react';

import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { useSave } from '#/core/hooks/useSave';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { FormSheetHandles } from '#/ui/sheets/FormSheet';
import { type AilmentTexts, changedAilment, newAilment } from './ailmentBodies';

type AilmentEditorModalProps = FormSheetHandles & {
  /** Without one a new ailment is added. */
  selectedAilments?: Ailment;
  afterSave: () => void;
};

const fields: RecordTextField<keyof AilmentTexts>[] = [
  {
    key: 'name',
    label: 'Ailments',
    placeholder: 'Enter Ailment Name (e.g. Ear Mites)',
    help: HelperText.Ailment,
  },
  {
    key: 'symptom',
    label: 'Symptoms',
    placeholder: 'Describe symptoms (e.g., Head shaking, ear scratching',
    help: HelperText.AilmentSympotoms,
  },
  {
    key: 'notes',
    label: 'Notes',
    placeholder: 'Provide a detailed description of the ailment.',
    help: HelperText.Notes,
    multiline: true,
    isNewMultiline: true,
  },
];

/** The form of an ailment. */
export function AilmentEditorModal({
  selectedAilments: ailment,
  afterSave,
  closeModal,
}: AilmentEditorModalProps) {
  const [texts, setTexts] = useState<AilmentTexts>({
    name: ailment?.name ?? '',
    symptom: ailment?.symptom ?? '',
    notes: ailment?.notes ?? '',
  });
  const { save, isSaving } = useSave<void>({
    request: () =>
      ailment
        ? HealthService.updateAilments(changedAilment(ailment, texts), true, ailment.id)
        : HealthService.addAilments(newAilment(texts)),
    after() {
      AppAlert.show('Success', `Ailments ${ailment ? 'Updated' : 'Added'} Successfully`);
      afterSave();
      closeModal();
    },
  });
  return (
    <FormFrame
      as="sheet"
      save={{ title: ailment ? 'Update' : 'Save', isSaving, onPress: () => void save() }}
      title={ailment ? 'Edit Ailment' : 'Add an Ailment'}
      onClose={closeModal}
    >
      <RecordTextFields
        fields={fields}
        record={texts}
        onChange={(name, text) => setTexts((now) => ({ ...now, [name]: text }))}
      />
    </FormFrame>
  );
}
