import { StyleSheet, View } from 'react-native';

import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import { SexSwitch } from '#/breeders/editor/SexSwitch';
import { readDay } from '#/core/dates/Day';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { DayField } from '#/ui/dates/DayField';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { PhotoButton } from '#/ui/photos/PhotoButton';
import { BreederDataFields } from '#/ui/tables/breederChoices';
import { PlainWeightInput } from '#/ui/weights/PlainWeightInput';
import { useWeightEntry } from '#/ui/weights/useWeightEntry';
import { WeightInput } from '#/ui/weights/WeightInput';
import type { useBreederWizard } from './useBreederWizard';
import { statusText } from './wizardPages';

type Wizard = ReturnType<typeof useBreederWizard>;
type FieldName = (typeof BreederDataFields)[number]['value'];

type BreederPageProps = { fields: readonly { id: number }[]; wizard: Wizard; onPickStatus: () => void };

const textFields = {
  prefix: 'Prefix',
  name: 'Name',
  tattoo: 'Tattoo / ID',
  cage: 'Cage',
  color: 'Color',
  registration_number: 'Reg #',
  champion_number: 'Champ #',
  legs: 'Legs',
} satisfies Partial<Record<keyof BulkBreederEntry, string>>;

/** One breeder among several new ones: its name, sex and status, and the fields that were chosen. */
export function BreederPage({ fields, wizard, onPickStatus }: BreederPageProps) {
  const { page, change } = wizard;
  const has = (name: FieldName) =>
    BreederDataFields.some(({ id, value }) => value === name && fields.some((field) => field.id === id));

  const texts = (...names: (keyof typeof textFields)[]) => (
    <RecordTextFields
      fields={names
        .filter((name) => name === 'name' || has(name))
        .map((key) => ({
          key,
          label: textFields[key],
          error: key === 'name' ? wizard.nameError : undefined,
        }))}
      record={page}
      onChange={(key, text) => change({ [key]: text })}
    />
  );

  return (
    <>
      <View style={styles.top}>
        {has('photo') && (
          <PhotoButton image={page.image} isDisabled={wizard.isSaving} onPick={wizard.pickPhoto} />
        )}
        <View style={styles.names}>{texts('prefix', 'name')}</View>
      </View>
      {texts('tattoo')}
      <SexSwitch isDoe={page.sex === 'doe'} onChange={(sex) => change({ sex })} />
      {texts('cage')}
      {has('breed') && (
        <AppSearchableDropDown value={page.breed} onChangeText={(breed) => change({ breed })} />
      )}
      {texts('color')}
      {has('weight') &&
        (wizard.unit === 'Pound/Ounces' ? (
          <PoundsAndOunces wizard={wizard} />
        ) : (
          <PlainWeightInput unit={wizard.unit} value={wizard.weight} onChangeText={wizard.setWeight} />
        ))}
      {has('date_of_birth') && (
        <DayField
          day={readDay(page.date_of_birth)}
          title="Date of Birth"
          onChange={(day) => change({ date_of_birth: day })}
        />
      )}
      {has('aquired') && (
        <DayField day={readDay(page.aquired)} title="Acquired" onChange={(day) => change({ aquired: day })} />
      )}
      {texts('registration_number', 'champion_number', 'legs')}
      {/* Disabled while saving: the picker would lie over this screen when the save closes it. */}
      <PickerButton
        isDisabled={wizard.isSaving}
        title="Status"
        value={statusText(page)}
        onPress={onPickStatus}
      />
    </>
  );
}

function PoundsAndOunces({ wizard }: { wizard: Wizard }) {
  const { input } = useWeightEntry({ start: wizard.weightTexts, onChange: wizard.weigh });
  return <WeightInput {...input} />;
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  names: { flex: 1 },
});
