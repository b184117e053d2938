import { HelperText } from '#/core/enums/HelperText';
import { SexField } from '#/kits/SexField';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import type { useKitEditor } from './useKitEditor';

/** What one sees of a kit. */
export function KitFields({ editor }: { editor: ReturnType<typeof useKitEditor> }) {
  const { kit, change, idError } = editor;
  return (
    <>
      <RecordTextFields
        fields={[
          { key: 'prefix', label: 'Prefix', help: HelperText.Prefix, autoCapitalize: 'characters' },
          { key: 'name', label: 'Name', help: HelperText.Name, autoCapitalize: 'words' },
          {
            key: 'given_id',
            label: 'ID',
            help: HelperText.ID,
            error: idError,
            autoCapitalize: 'characters',
            autoFocus: true,
          },
          { key: 'color', label: 'Color', help: HelperText.Color, autoCapitalize: 'words' },
          { key: 'cage', label: 'Cage', help: HelperText.Cage, autoCapitalize: 'characters' },
        ]}
        record={kit}
        onChange={(key, text) => change({ [key]: text })}
      />
      <AppSearchableDropDown
        infoview
        helperText={HelperText.Breed}
        label="Breed"
        value={kit.breed}
        onChangeText={(breed) => change({ breed })}
      />
      <SexField help={HelperText.Sex} sex={kit.sex} onChange={(sex) => change({ sex })} />
      <AppTextInput
        isNewMultiline
        multiline
        label="Notes"
        value={kit.notes ?? ''}
        onChangeText={(notes) => change({ notes })}
      />
    </>
  );
}
