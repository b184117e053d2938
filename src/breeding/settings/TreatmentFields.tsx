import { StyleSheet, View } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import type { TreatmentChainData } from '#/core/settings/BreedChain';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AppDropDownNew } from '#/ui/fields/AppDropDownNew';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { DosageWeight2Type, DosageWeightType, ScheduleType } from '#/ui/tables/treatmentUnits';

type Member = keyof TreatmentChainData;

type TreatmentFieldsProps = {
  treatment: TreatmentChainData;
  isSaving: boolean;
  onChange: (treatment: TreatmentChainData) => void;
  onSave: () => void;
};

const texts: RecordTextField<Member>[] = [
  { key: 'name', label: 'Treatment', help: HelperText.ExistingTreatment },
  { key: 'medication', label: 'Medication', help: HelperText.Medication },
  { key: 'method', label: 'Method', help: HelperText.Method },
  { key: 'type', label: 'Type', help: HelperText.Type },
];

type Amount = {
  key: Member;
  label: string;
  help: string;
  unit: Member;
  units: readonly { readonly name: string }[];
};

const amounts: Amount[] = [
  {
    key: 'dosage_value',
    label: 'Dosage',
    help: HelperText.Dosage,
    unit: 'dosage_type',
    units: DosageWeightType,
  },
  {
    key: 'weight_value',
    label: 'Dosage Weight',
    help: HelperText.Dosage,
    unit: 'weight_type',
    units: DosageWeight2Type,
  },
  {
    key: 'schedule_value',
    label: 'Schedule',
    help: HelperText.Schedule,
    unit: 'schedule_type',
    units: ScheduleType,
  },
  {
    key: 'withdrawal_value',
    label: 'Withdrawal Period',
    help: HelperText.WithdrawalPeriod,
    unit: 'withdrawal_type',
    units: ScheduleType,
  },
];

/** The treatment that the tasks of a chain administer. */
export function TreatmentFields({ treatment, isSaving, onChange, onSave }: TreatmentFieldsProps) {
  const change = (member: Member, text: string) => onChange({ ...treatment, [member]: text });
  return (
    <>
      <RecordTextFields fields={texts} record={treatment} onChange={change} />
      {amounts.map(({ key, label, help, unit, units }) => (
        <View key={key} style={styles.amount}>
          <View style={styles.half}>
            <RecordTextFields
              fields={[{ key, label, help, keyboardType: 'numeric' }]}
              record={treatment}
              onChange={change}
            />
          </View>
          <AppDropDownNew
            defaultValue={treatment[unit]}
            options={units}
            title={`${label} Unit`}
            viewStyle={styles.half}
            onSelect={({ name }) => change(unit, name)}
          />
        </View>
      ))}
      <RadiusButton
        background={ThemeConstants.NEWPRIMARY_COLOR}
        fontSize={17}
        height={50}
        isProgress={isSaving}
        progressText="Save changes..."
        radius={7}
        style={styles.save}
        title="Save"
        onPress={onSave}
      />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, marginTop: 8 },
  half: { flex: 1 },
  save: { marginTop: 24 },
});
