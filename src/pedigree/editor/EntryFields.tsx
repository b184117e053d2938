import { GenotypeFields } from '#/breeders/editor/GenotypeFields';
import { SexSwitch } from '#/breeders/editor/SexSwitch';
import { readDay } from '#/core/dates/Day';
import { unitOf } from '#/core/weights/weightUnits';
import { DayField } from '#/ui/dates/DayField';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { WeightEntryField } from '#/ui/weights/WeightEntryField';
import type { EntryEditor } from './useEntryEditor';

type TextName =
  'prefix' | 'name' | 'custom_id' | 'color' | 'breed' | 'registration_number' | 'champion_number' | 'legs';

type EntryFieldsProps = Pick<EntryEditor, 'draft' | 'change'> & { color: string };

/** All that a pedigree tells of an animal, to be typed. */
export function EntryFields({ draft, change, color }: EntryFieldsProps) {
  const { text: weight, unit } = draft.weighed ?? { text: draft.weight, unit: unitOf(draft.weight_unit) };
  const texts = (fields: RecordTextField<TextName>[]) => (
    <RecordTextFields
      fields={fields.map((field) => ({ labelStyle: { color }, ...field }))}
      record={draft}
      onChange={(key, text) => change({ [key]: text })}
    />
  );
  return (
    <>
      {texts([
        { key: 'prefix', label: 'Prefix', autoCapitalize: 'characters' },
        { key: 'name', label: 'Name', autoCapitalize: 'words' },
        { key: 'custom_id', label: 'ID', autoCapitalize: 'characters' },
      ])}
      <WeightEntryField
        title="Weight"
        titleColor={color}
        unit={unit}
        weight={weight === 0 || weight === '' ? null : weight}
        onChange={(text) => change({ weighed: { text, unit } })}
      />
      {texts([
        { key: 'color', label: 'Color', autoCapitalize: 'words' },
        { key: 'breed', label: 'Breed', autoCapitalize: 'words' },
      ])}
      <DayField
        showArrow
        day={readDay(draft.born)}
        showCalendar={false}
        title="Born"
        titleColor={color}
        onChange={(born) => change({ born })}
      />
      <DayField
        showArrow
        day={readDay(draft.aquired)}
        showCalendar={false}
        title="Acquired"
        titleColor={color}
        onChange={(aquired) => change({ aquired })}
      />
      <SexSwitch color={color} isDoe={draft.sex === 'doe'} onChange={(sex) => change({ sex })} />
      {texts([
        { key: 'registration_number', label: 'Reg #' },
        { key: 'champion_number', label: 'Champ #' },
        { key: 'legs', label: 'Legs' },
      ])}
      <GenotypeFields alleles={draft} onChange={change} />
    </>
  );
}
