import { useState } from 'react';

import { HelperText } from '#/core/enums/HelperText';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { MedicationFields } from '#/ui/fields/MedicationFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { HealthRecordFields } from './HealthRecordFields';
import { TreatmentPresetPicker } from './TreatmentPresetPicker';
import { type TreatmentFormProps, useTreatmentForm } from './useTreatmentForm';

/** The form of a treatment, or of an ailment with its first treatment. */
export function TreatmentEditorModal(props: TreatmentFormProps) {
  const { isTreatment, selectedTreatment, closeModal } = props;
  const form = useTreatmentForm(props);
  const { draft, change, errorOf } = form;
  const [isPreset, setPreset] = useState(true);
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  const help = { infoview: true, helperText: HelperText.ExistingTreatment };
  const missing = errorOf(draft.name, 'Field is mandatory.');

  return (
    <FormFrame
      as="sheet"
      save={{ title: selectedTreatment ? 'Update' : 'Save', isSaving: form.isSaving, onPress: form.save }}
      title={selectedTreatment ? 'Edit treatment' : 'Add treatment'}
      onClose={closeModal}
    >
      {!isTreatment && <HealthRecordFields form={form} />}
      <SwitchRow isOn={isPreset} label="Existing Treatment" onToggle={setPreset} />
      {isPreset ? (
        <PickerButton
          {...help}
          removeTopSpace
          errorMessage={missing}
          isError={Boolean(missing)}
          title="Existing Treatment"
          value={draft.name}
          onPress={() => setChoosing(true)}
        />
      ) : (
        <AppTextInput
          {...help}
          error={errorOf(draft.name, 'Treatment is mandatory.')}
          label="Treatment"
          value={draft.name}
          onChangeText={(name) => change({ name })}
        />
      )}
      <MedicationFields
        medication={draft.medication}
        showsErrors={form.showsErrors}
        onChange={(member, text) => change({ medication: { ...draft.medication, [member]: text } })}
      />
      <AppTextInput
        infoview
        isNewMultiline
        multiline
        helperText={HelperText.Notes}
        label="Notes"
        placeholder="Notes"
        value={draft.notes}
        onChangeText={(notes) => change({ notes })}
      />

      <BottomSheet height={0.85} visible={isChoosing} onClose={close}>
        {isChoosing && (
          <TreatmentPresetPicker
            chosen={draft.name}
            closeModal={close}
            onSelect={(preset) => {
              form.fillIn(preset);
              close();
            }}
          />
        )}
      </BottomSheet>
    </FormFrame>
  );
}
