import { View } from 'react-native';

import { AppTextInput } from '#/ui/fields/AppTextInput';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';
import { fieldName, freeTextOf, isFreeText, keyOf, withFreeText } from './cardFields';

type FieldPickerProps = {
  /** What the place holds. */
  value?: string;
  /** The keys of the fields that it may hold. */
  options: readonly string[];
  onChange: (value: string) => void;
};

const toOption = (key: string) => ({ id: key, name: fieldName(key) });

/** Chooses what stands in one place of the card: a field of the record, or a text of the user's own. */
export function FieldPicker({ value, options, onChange }: FieldPickerProps) {
  return (
    <View>
      <OptionsPicker
        hideTitleOnSelect
        removeTopSpace
        options={options.map(toOption)}
        selectedOption={value ? toOption(keyOf(value)) : null}
        title="Choose"
        onSelect={({ id }) => onChange(id)}
      />
      {value !== undefined && isFreeText(value) && (
        <AppTextInput
          bordeView
          label="Enter text..."
          value={freeTextOf(value)}
          onChangeText={(text) => onChange(withFreeText(value, text))}
        />
      )}
    </View>
  );
}
