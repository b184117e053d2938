import { StyleSheet } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import type { TreatmentChainData } from '#/core/settings/BreedChain';
import { FormButton } from '#/ui/buttons/FormButton';
import { palette } from '#/ui/core/palette';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { MedicationFields } from '#/ui/fields/MedicationFields';

type TreatmentFieldsProps = {
  treatment: TreatmentChainData;
  isSaving: boolean;
  onChange: (change: Partial<TreatmentChainData>) => void;
  onSave: () => void;
};

/** The treatment that the tasks of a chain administer. */
export function TreatmentFields({ treatment, isSaving, onChange, onSave }: TreatmentFieldsProps) {
  const change = (member: keyof TreatmentChainData, text: string) => onChange({ [member]: text });
  return (
    <>
      <AppTextInput
        infoview
        helperText={HelperText.ExistingTreatment}
        label="Treatment"
        value={treatment.name}
        onChangeText={(name) => change('name', name)}
      />
      <MedicationFields medication={treatment} onChange={change} />
      <FormButton
        background={palette.primary}
        isProgress={isSaving}
        progressText="Save changes..."
        style={styles.save}
        title="Save"
        onPress={onSave}
      />
    </>
  );
}

const styles = StyleSheet.create({ save: { marginTop: 24 } });
