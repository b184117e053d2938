import { StyleSheet, View } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import type { TreatmentChainData } from '#/core/settings/BreedChain';
import { DosageWeight2Type, DosageWeightType, ScheduleType } from '#/ui/tables/treatmentUnits';
import { AppDropDownNew } from './AppDropDownNew';
import { type RecordTextField, RecordTextFields } from './RecordTextFields';

export type Medication = Omit<TreatmentChainData, 'name'>;
type Member = keyof Medication;

type MedicationFieldsProps = {
  medication: Medication;
  /** Says below each empty field that it is mandatory. */
  showsErrors?: boolean;
  onChange: (member: Member, text: string) => void;
};

const texts: RecordTextField<Member>[] = [
  { key: 'medication', label: 'Medication', placeholder: 'Medication', help: HelperText.Medication },
  { key: 'method', label: 'Method', placeholder: 'Oral, injection, etc.', help: HelperText.Method },
  { key: 'type', label: 'Type', placeholder: 'Subcutaneous intermuscular, etc', help: HelperText.Type },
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

/** The fields that a treatment shares with the templates of treatments. */
export function MedicationFields({ medication, showsErrors = false, onChange }: MedicationFieldsProps) {
  const withError = (field: RecordTextField<Member>) => ({
    ...field,
    error: showsErrors && !medication[field.key].trim() ? `${field.label} is mandatory.` : undefined,
  });
  return (
    <>
      <RecordTextFields fields={texts.map(withError)} record={medication} onChange={onChange} />
      {amounts.map(({ key, label, help, unit, units }) => (
        <View key={key} style={styles.amount}>
          <View style={styles.half}>
            <RecordTextFields
              fields={[withError({ key, label, help, placeholder: '1', keyboardType: 'numeric' })]}
              record={medication}
              onChange={onChange}
            />
          </View>
          <AppDropDownNew
            defaultValue={medication[unit]}
            options={units}
            title={`${label} Unit`}
            viewStyle={styles.half}
            onSelect={({ name }) => onChange(unit, name)}
          />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, marginTop: 8 },
  half: { flex: 1 },
});
