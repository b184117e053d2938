import { AppTextInput, type AppTextInputProps } from './AppTextInput';

/** A text of a record and the field in which it is edited. */
export type RecordTextField<Key extends string> = Omit<
  AppTextInputProps,
  'value' | 'onChangeText' | 'infoview' | 'helperText'
> & {
  key: Key;
  label: string;
  /** What the field is for, behind its info icon. */
  help?: string;
};

type RecordTextFieldsProps<Key extends string, Entries extends object> = {
  fields: readonly RecordTextField<Key & keyof Entries>[];
  record: Entries & { readonly [Name in Key]?: string | number | null };
  /** Whether the user hasn't changed this text yet, so that the server may still send another one. */
  isUntouched?: (key: Key & keyof Entries) => boolean;
  onChange: (key: Key, text: string) => void;
};

/** One text field below the other, for those texts of a record that need no more than typing. */
export function RecordTextFields<Key extends string, Entries extends object>({
  fields,
  record,
  isUntouched,
  onChange,
}: RecordTextFieldsProps<Key, Entries>) {
  return fields.map(({ key, help, ...field }) => (
    <AppTextInput
      key={key}
      {...field}
      helperText={help}
      infoview={Boolean(help)}
      isUntouched={isUntouched?.(key)}
      value={String(record[key] ?? '')}
      onChangeText={(text) => onChange(key, text)}
    />
  ));
}
