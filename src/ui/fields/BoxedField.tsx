import { StyleSheet, View } from 'react-native';

import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { FieldUnit } from './FieldUnit';

type BoxedFieldProps = FieldInputProps & {
  label?: string;
  fontType?: string;
  /** Written at the right end, such as the user's currency. */
  unit?: string;
};

/** A text field in a box, with the label as its hint; with several lines it has a hint of its own. */
export function BoxedField({ label, fontType, unit, multiline = false, style, ...input }: BoxedFieldProps) {
  const field = (
    <FieldInput
      accessibilityLabel={label || input.placeholder}
      {...input}
      multiline={multiline}
      placeholder={multiline ? input.placeholder : label}
      placeholderTextColor={palette.muted}
      style={[
        styles.input,
        { fontFamily: fontType ?? ThemeConstants.HELVETICA_NORMAL },
        multiline ? styles.lines : styles.box,
        Boolean(unit) && styles.besideUnit,
        style,
      ]}
    />
  );
  if (!unit) return field;
  return (
    <View>
      {field}
      <FieldUnit style={styles.unit} text={unit} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { fontSize: 16, color: palette.text, textAlignVertical: 'center' },
  box: {
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#dae1ed',
    backgroundColor: '#fdfefe',
  },
  lines: {
    height: 120,
    padding: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.line,
    textAlignVertical: 'top',
  },
  besideUnit: { paddingRight: 38 },
  unit: { top: 0, bottom: 0, right: 11 },
});
