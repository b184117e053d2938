import { StyleSheet, View } from 'react-native';

import { AppRadioButton } from '#/ui/actions/AppRadioButton';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import type { BreederText } from './BreederDraft';
import type { BreederEditor } from './useBreederEditor';

type BreederFieldsProps = { editor: BreederEditor; onCategoryPress: () => void; onWeightsPress: () => void };

const prefixHelp =
  'The prefix refers to who owns/owned that rabbit. Most breeders use a short prefixes for their rabbitry name. For example, Funny Bunny Rabbitry\u2019s prefix could be \u201cFBR\u201d. You can add your rabbitry\u2019s prefix under \u201cSettings\u201d to make it the default.';
const sexes = { doe: 'Doe', buck: 'Buck' } as const;

/** What one sees of a rabbit. Several breeders get only the fields that they can have in common. */
export function BreederFields({ editor, onCategoryPress, onWeightsPress }: BreederFieldsProps) {
  const { draft, change } = editor;
  const isOne = editor.mode !== 'several';
  const texts = (fields: RecordTextField<BreederText>[]) => (
    <RecordTextFields fields={fields} record={draft} onChange={(key, text) => change({ [key]: text })} />
  );
  return (
    <>
      <PickerButton removeTopSpace title="Category" value={editor.category?.name} onPress={onCategoryPress} />
      {texts([
        { key: 'prefix', label: 'Prefix', help: prefixHelp, autoCapitalize: 'characters' },
        ...(isOne
          ? ([
              { key: 'name', label: 'Name', error: editor.nameError, autoCapitalize: 'words' },
              { key: 'tattoo', label: 'ID', error: editor.tattooError, autoCapitalize: 'characters' },
            ] as const)
          : []),
      ])}
      <View accessibilityLabel="Sex" role="radiogroup" style={styles.sexes}>
        <AppText style={styles.label}>Sex</AppText>
        {(['doe', 'buck'] as const).map((sex) => (
          <AppRadioButton
            key={sex}
            checked={draft.sex === sex}
            label={sexes[sex]}
            size={24}
            onToggle={() => change({ sex })}
          />
        ))}
      </View>
      {texts([{ key: 'cage', label: 'Cage', autoCapitalize: 'characters' }])}
      <AppSearchableDropDown value={draft.breed} onChangeText={(breed) => change({ breed })} />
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

const styles = StyleSheet.create({
  sexes: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 60 },
  label: { flex: 1, fontSize: 16, color: palette.muted },
});
