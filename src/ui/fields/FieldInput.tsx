import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { isAndroid, isBrowser } from '#/platform/device';

import { ThemeConstants } from '../core/ThemeConstants';

export type FieldInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** The input below every field. Names of rabbits and breeds are no words that a device could correct. */
export function FieldInput({ style, ...props }: FieldInputProps) {
  // A browser's "numeric" keyboard has no decimal point.
  const inputMode = isBrowser && props.keyboardType === 'numeric' ? 'decimal' : props.inputMode;
  return (
    <TextInput
      selectionColor={isAndroid ? 'gray' : ThemeConstants.PRIMARY_FONT_COLOR}
      {...props}
      allowFontScaling={false}
      autoCorrect={false}
      inputMode={inputMode}
      style={[styles.input, noBrowserFrame, style]}
      underlineColorAndroid="transparent"
    />
  );
}

// The caret shows which field is in use.
const noBrowserFrame: object | false = isBrowser && { outlineStyle: 'none' };

const styles = StyleSheet.create({
  input: { margin: 0, padding: 0, fontSize: 16 },
});
