import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { AppText } from '../core/AppText';
import { ThemeConstants } from '../core/ThemeConstants';
import { DialogFooter } from './DialogFooter';
import { DialogFrame } from './DialogFrame';

type PromptDialogProps = {
  visible: boolean;
  title: string;
  /** The name of the field, above it. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** What is wrong with the text. */
  error?: string;
  saveTitle?: string;
  savingTitle?: string;
  isSaving?: boolean;
  /** Whether an empty or blank text may be saved. */
  allowsBlank?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  onSave: () => void;
  /** The user cancels, or leaves by the system's back. */
  onCancel: () => void;
};

/** Asks for one text, such as the name of something new. */
export function PromptDialog({
  visible,
  title,
  label,
  value,
  onChangeText,
  error,
  saveTitle = 'Save',
  savingTitle = 'Saving...',
  isSaving = false,
  allowsBlank = false,
  keyboardType,
  autoCapitalize,
  onSave,
  onCancel,
}: PromptDialogProps) {
  const canSave = !isSaving && (allowsBlank || value.trim() !== '');
  return (
    <DialogFrame
      title={title}
      visible={visible}
      onRequestClose={() => !isSaving && onCancel()}
      footer={
        <DialogFooter
          buttons={[
            { title: 'Cancel', onPress: onCancel, isDisabled: isSaving },
            { title: isSaving ? savingTitle : saveTitle, onPress: onSave, isDisabled: !canSave },
          ]}
        />
      }
    >
      <View style={styles.body}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.label}>
          {label}
        </AppText>
        <TextInput
          accessibilityLabel={label}
          allowFontScaling={false}
          autoCapitalize={autoCapitalize}
          autoCorrect={false}
          autoFocus
          editable={!isSaving}
          keyboardType={keyboardType}
          returnKeyType="done"
          selectionColor={ThemeConstants.PRIMARY_GREEN}
          style={[styles.input, Boolean(error) && styles.wrong]}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={() => canSave && onSave()}
        />
        {Boolean(error) && <AppText style={styles.error}>{error}</AppText>}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingVertical: 16 },
  label: { fontSize: 12, color: ThemeConstants.TEXT_INUPT_DARK_TINT },
  input: {
    height: 40,
    padding: 0,
    borderBottomWidth: 2,
    borderBottomColor: ThemeConstants.PRIMARY_GREEN,
    // The only field has the focus, and its line shows it.
    outlineWidth: 0,
    color: ThemeConstants.TEXT_INUPT_DARK_TEXT,
    fontFamily: ThemeConstants.SF_PRO_DISPLAY,
    fontSize: 16,
  },
  wrong: { borderBottomColor: ThemeConstants.DIED_COLOR },
  error: { marginTop: 4, fontSize: 12, color: ThemeConstants.DIED_COLOR },
});
