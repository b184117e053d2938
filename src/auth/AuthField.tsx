/*
 * Draws one labelled input with its icon, and below it the message about its text, if there is
 * one. It keeps no state: the value, the handlers and the message all come from the form.
 */
import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FieldInput, type FieldInputProps } from '#/ui/fields/FieldInput';

/**
 * The placeholder is required because it also names the input for screen readers.
 */
type AuthFieldProps = FieldInputProps & { placeholder: string; icon: string; error?: string };

/** A box of the sign-in forms, with what is wrong with its text below it. */
export function AuthField({ icon, error, ...input }: AuthFieldProps) {
  // What stands before `{...input}` is a default that a form can replace, as the sign-up does with
  // `autoCapitalize` for names; `style` stands after it and can't be replaced. `Boolean` keeps an
  // empty message from being rendered as bare text, which React Native refuses outside a text
  // element.
  return (
    <View style={styles.field}>
      <View style={[styles.box, Boolean(error) && styles.wrong]}>
        <AppIcon color={palette.primary} name={icon} size={16} style={styles.icon} />
        <FieldInput
          accessibilityLabel={input.placeholder}
          autoCapitalize="none"
          placeholderTextColor="#6f7d75"
          {...input}
          style={styles.input}
        />
      </View>
      {Boolean(error) && (
        <View aria-live="polite" role="alert">
          <AppText style={styles.error}>{error}</AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#d5dfd9',
    backgroundColor: '#f6f9f7',
  },
  wrong: { borderColor: '#c62f2f' },
  icon: { width: 46, textAlign: 'center' },
  input: {
    flex: 1,
    height: '100%',
    paddingRight: 14,
    fontFamily: ThemeConstants.HELVETICA_NORMAL,
    color: palette.text,
  },
  error: { marginLeft: 4, fontSize: 13, lineHeight: 17, color: '#c62f2f' },
});
