import type { StyleProp, ViewStyle } from 'react-native';

import { SelectField } from './SelectField';

type AppDropDownNewProps<Option extends object> = {
  options: readonly Option[];
  /** The members of an option that are shown and reported; both are `name` unless said otherwise. */
  labelField?: keyof Option;
  valueField?: keyof Option;
  /** The value of the chosen option. */
  defaultValue?: Option[keyof Option] | null;
  onSelect: (option: Option, value: Option[keyof Option]) => void;
  title?: string;
  fontType?: string;
  viewStyle?: StyleProp<ViewStyle>;
};

/** A drop-down as wide as the form. */
export function AppDropDownNew<Option extends object>({
  labelField = 'name' as keyof Option,
  valueField = 'name' as keyof Option,
  defaultValue,
  onSelect,
  viewStyle,
  ...field
}: AppDropDownNewProps<Option>) {
  return (
    <SelectField
      {...field}
      fieldStyle={!field.title && { paddingLeft: 6 }}
      labelField={labelField}
      placeholder="Select item"
      style={viewStyle}
      value={defaultValue}
      valueField={valueField}
      onSelect={(option) => onSelect(option, option[valueField])}
    />
  );
}
