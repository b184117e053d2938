import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { SelectField } from './SelectField';

type AppDropDownProps<Option extends { name: string }> = {
  options: readonly Option[];
  /** The name of the chosen option. */
  defaultValue?: string | null;
  onSelect: (option: Option, name: string) => void;
  title?: string;
  /** What a screen reader calls a field without a title. */
  accessibilityLabel?: string;
  fontType?: string;
  viewStyle?: StyleProp<ViewStyle>;
  dropdownView?: StyleProp<ViewStyle>;
};

/** A narrow drop-down for short names, such as alleles. */
export function AppDropDown<Option extends { name: string }>({
  defaultValue,
  onSelect,
  viewStyle,
  dropdownView,
  ...field
}: AppDropDownProps<Option>) {
  return (
    <SelectField
      {...field}
      fieldStyle={[styles.field, dropdownView]}
      labelField="name"
      listFontSize={12}
      style={[styles.panel, viewStyle]}
      value={defaultValue}
      valueField="name"
      onSelect={(option) => onSelect(option, option.name)}
    />
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  // Where several stand side by side they share the width.
  field: { width: 200, maxWidth: '100%' },
});
