import { SexField } from '#/kits/SexField';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import type { SharedText } from './breederBodies';
import type { BreederText } from './BreederDraft';
import type { BreederEditor } from './useBreederEditor';

type BreederFieldsProps = { editor: BreederEditor; onCategoryPress: () => void; onWeightsPress: () => void };

const prefixHelp =
  'The prefix refers to who owns/owned that rabbit. Most breeders use a short prefixes for their rabbitry name. For example, Funny Bunny Rabbitry\u2019s prefix could be \u201cFBR\u201d. You can add your rabbitry\u2019s prefix under \u201cSettings\u201d to make it the default.';

/** What one sees of a rabbit. Several breeders get only the fields that they can have in common. */
export function BreederFields({ editor, onCategoryPress, onWeightsPress }: BreederFieldsProps) {
  const { draft, change, isUntouched } = editor;
  const isOne = editor.mode !== 'several';
  const ownTexts = (fields: RecordTextField<BreederText>[]) => (
    <RecordTextFields
      fields={fields}
      isUntouched={isUntouched}
      record={draft}
      onChange={(key, text) => change({ [key]: text })}
    />
  );
  const texts = (fields: RecordTextField<SharedText>[]) => ownTexts(fields);
  return (
    <>
      <PickerButton removeTopSpace title="Category" value={editor.category?.name} onPress={onCategoryPress} />
      {texts([{ key: 'prefix', label: 'Prefix', help: prefixHelp, autoCapitalize: 'characters' }])}
      {isOne &&
        ownTexts([
          { key: 'name', label: 'Name', error: editor.nameError, autoCapitalize: 'words' },
          { key: 'tattoo', label: 'ID', error: editor.tattooError, autoCapitalize: 'characters' },
        ])}
      <SexField sex={draft.sex} onChange={(sex) => change({ sex })} />
      {texts([{ key: 'cage', label: 'Cage', autoCapitalize: 'characters' }])}
      <AppSearchableDropDown
        isUntouched={isUntouched('breed')}
        value={draft.breed}
        onChangeText={(breed) => change({ breed })}
      />
      {texts([{ key: 'color', label: 'Color', autoCapitalize: 'words' }])}
      {isOne && (
        <PickerButton
          savesItself={editor.mode === 'edit'}
          title="Weights"
          value={editor.firstWeight}
          onPress={onWeightsPress}
        />
      )}
    </>
  );
}
