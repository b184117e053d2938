import { PickerButton } from '#/ui/buttons/PickerButton';
import { DayField } from '#/ui/dates/DayField';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import type { BreederText } from './BreederDraft';
import { GenotypeFields } from './GenotypeFields';
import type { BreederEditor } from './useBreederEditor';

type LineageFieldsProps = { editor: BreederEditor; onParentPress: (type: 'Father' | 'Mother') => void };

const papers: RecordTextField<BreederText>[] = [
  { key: 'registration_number', label: 'Registration Number', autoCapitalize: 'characters' },
  { key: 'champion_number', label: 'Championship Number', autoCapitalize: 'characters' },
  { key: 'legs', label: 'Legs' },
];

/** Where a rabbit comes from. */
export function LineageFields({ editor, onParentPress }: LineageFieldsProps) {
  const { draft, change } = editor;
  return (
    <>
      <DayField
        day={draft.date_of_birth}
        title="Date of Birth"
        onChange={(date_of_birth) => change({ date_of_birth })}
      />
      <DayField day={draft.aquired} title="Acquired" onChange={(aquired) => change({ aquired })} />
      <PickerButton title="Father" value={editor.father} onPress={() => onParentPress('Father')} />
      <PickerButton title="Mother" value={editor.mother} onPress={() => onParentPress('Mother')} />
      <GenotypeFields alleles={draft} onChange={change} />
      <RecordTextFields
        fields={papers}
        isUntouched={editor.isUntouched}
        record={draft}
        onChange={(key, text) => change({ [key]: text })}
      />
    </>
  );
}
