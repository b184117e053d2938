import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { useInsets } from '#/ui/core/useInsets';
import { WindowContext } from '#/ui/core/WindowContext';
import type { FormSave } from './FormFrame';

type SaveBarProps = FormSave & {
  /** Why the form can't be saved, where no single field is wrong. */
  error?: string;
};

/** The save button of a long form, at the foot of the screen or sheet, where the thumb is. */
export function SaveBar({ title = 'Save', isSaving, isDisabled, error, ...button }: SaveBarProps) {
  const insets = useInsets();
  // Below a screen lies the tab bar: a thumb that slips off the button must not reach it.
  const clearance = useContext(WindowContext) ? 10 : 28;
  return (
    <View style={[styles.bar, { paddingBottom: clearance + insets.bottom }]}>
      <View aria-live="polite" style={styles.content}>
        {Boolean(error) && <AppText style={styles.error}>{error}</AppText>}
      </View>
      <FormButton
        {...button}
        disabled={isDisabled}
        isProgress={isSaving}
        style={styles.content}
        title={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.line,
    backgroundColor: palette.white,
  },
  // As wide as the fields above it.
  content: { alignSelf: 'center', width: '100%', maxWidth: 668 },
  error: { paddingBottom: 8, fontSize: 14, color: palette.danger },
});
