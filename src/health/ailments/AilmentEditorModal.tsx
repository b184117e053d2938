import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { type AilmentTexts, changedAilment, newAilment, textsOf } from './ailmentBodies';
import { saveAilment } from './saveAilment';

type AilmentEditorModalProps = {
  closeModal: () => void;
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
  const { entries: texts, edit, change } = useEdit(() => textsOf(ailment));
  const { save, isSaving } = useSave<void>({
    request: () =>
      ailment
        ? saveAilment(ailment, (newest) => changedAilment(newest, applyEdit(textsOf(newest), edit)))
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
      <RecordTextFields fields={fields} record={texts} onChange={(name, text) => change({ [name]: text })} />
    </FormFrame>
  );
}
