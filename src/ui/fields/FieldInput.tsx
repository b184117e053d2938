import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { isAndroid, isBrowser } from '#/platform/device';
import { palette } from '#/ui/core/palette';
import { useFieldFocus } from '#/ui/core/useFieldFocus';
import { useEntry } from './useEntry';
import { useSteadyText } from './useSteadyText';

export type FieldInputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** The user hasn't changed the text yet, and the server may still send another one. */
  isUntouched?: boolean;
};

/** The text input inside every field. Devices don't know the names of rabbits and breeds, so nothing is corrected. */
export function FieldInput({
  style,
  ref,
  autoFocus,
  isUntouched = false,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: FieldInputProps) {
  const steady = useSteadyText(props.value, isUntouched);
  const focus = useFieldFocus(autoFocus, ref);
  const beginEntry = useEntry(props.value, props.accessibilityLabel);
  // A browser's "numeric" keyboard has no decimal point.
  const inputMode = isBrowser && props.keyboardType === 'numeric' ? 'decimal' : props.inputMode;
  return (
    <TextInput
      selectionColor={isAndroid ? 'gray' : palette.text}
      {...props}
      {...focus}
      allowFontScaling={false}
      autoCorrect={false}
      inputMode={inputMode}
      style={[styles.input, noBrowserFrame, style]}
      underlineColorAndroid="transparent"
      value={steady.text}
      onBlur={(event) => {
        steady.leave();
        onBlur?.(event);
      }}
      onChangeText={(typed) => {
        // Keyboards add a space to an e-mail address that they complete, and nobody would see why it is refused.
        const text = props.keyboardType === 'email-address' ? typed.trim() : typed;
        beginEntry();
        steady.type(text);
        onChangeText?.(text);
      }}
      onFocus={(event) => {
        steady.enter();
        onFocus?.(event);
      }}
    />
  );
}

// The caret shows which field is in use.
const noBrowserFrame: object | false = isBrowser && { outlineStyle: 'none' };

const styles = StyleSheet.create({
  // A browser gives inputs a width of their own, which would overflow a narrow row.
  input: { minWidth: 0, margin: 0, padding: 0, fontSize: 16 },
});
