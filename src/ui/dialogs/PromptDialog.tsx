/*
 * Shows one text field in a dialog frame with a cancel and a save button. The owner holds both the
 * text and the visibility: typing goes out through `onChangeText` and returns as `value`, and
 * neither button hides the dialog by itself. While `isSaving` is true, the field, both buttons and
 * the system's back are all blocked, so the dialog stays up until the owner changes its props.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FloatingField, type FloatingFieldProps } from '#/ui/fields/FloatingField';
import { DialogFooter } from './DialogFooter';
import { DialogFrame } from './DialogFrame';

type PromptDialogProps = Pick<FloatingFieldProps, 'error' | 'keyboardType' | 'autoCapitalize'> & {
  visible: boolean;
  title: string;
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  saveTitle?: string;
  savingTitle?: string;
  isSaving?: boolean;
  allowsBlank?: boolean;
  onSave: () => void;
  /** The user cancels, or leaves by the system's back. */
  onCancel: () => void;
};

/** Asks for one text, such as the name of something new. */
export function PromptDialog({
  visible,
  title,
  saveTitle = 'Save',
  savingTitle = 'Saving...',
  isSaving = false,
  allowsBlank = false,
  onSave,
  onCancel,
  ...field
}: PromptDialogProps) {
  // The save button and the keyboard's "done" key share this condition, so the key can't send what
  // the button refuses. Three spaces trim to '' and block saving unless `allowsBlank` is set.
  const canSave = !isSaving && (allowsBlank || field.value.trim() !== '');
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
        <FloatingField
          {...field}
          autoFocus
          editable={!isSaving}
          fontType={ThemeConstants.SF_PRO_DISPLAY}
          returnKeyType="done"
          onSubmitEditing={() => canSave && onSave()}
        />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 } });
