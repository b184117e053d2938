import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { CameraBadge } from '#/ui/photos/CameraBadge';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { AttachmentTypeDialog } from './AttachmentTypeDialog';
import { useAttachmentEditor } from './useAttachmentEditor';

/** A document that is kept with a breeder: uploads a new one, or changes the texts of a known one. */
export function CreateOrUpdateAttachmentScreen({
  navigation,
  route,
}: ScreenProps<'CreateOrUpdateAttachment'>) {
  const { associatedId, attachment, onCompleted } = route.params;
  const [isChoosing, setChoosing] = useState(false);
  const editor = useAttachmentEditor({
    associatedId,
    attachment,
    onSaved() {
      onCompleted?.();
      navigation.goBack();
    },
  });
  const { isEditing, isSaving, isTooLarge, fileName } = editor;

  return (
    <MasterView>
      <FormFrame
        as="screen"
        save={{ isSaving, isDisabled: !editor.canSave, onPress: () => void editor.save() }}
        title={`${isEditing ? 'Edit' : 'New'} Attachment`}
        onClose={navigation.goBack}
      >
        <View style={styles.file}>
          <TouchArea
            accessibilityLabel={isEditing ? undefined : 'Choose file'}
            disabled={isEditing || isSaving}
            role={isEditing ? 'none' : 'button'}
            onPress={() => setChoosing(true)}
          >
            <Image source={editor.preview} style={styles.preview} />
            {!isEditing && <CameraBadge icon="paperclip" />}
          </TouchArea>
          {isTooLarge && (
            <AppText style={[styles.fileName, styles.error]}>
              {`select a file less then 1MB ${fileName}`}
            </AppText>
          )}
          {fileName !== undefined && <AppText style={styles.fileName}>{fileName}</AppText>}
        </View>
        <AppTextInput label="Title" value={editor.title} onChangeText={editor.setTitle} />
        <AppText style={styles.label}>Description</AppText>
        <AppTextInput
          multiline
          accessibilityLabel="Description"
          value={editor.description}
          onChangeText={editor.setDescription}
        />
      </FormFrame>
      <AttachmentTypeDialog
        pickFile={editor.pickFile}
        takePhoto={editor.takePhoto}
        visible={isChoosing}
        onClose={() => setChoosing(false)}
      />
      <UploadingOverlay visible={isSaving} />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  file: { alignItems: 'center', gap: 10, marginVertical: 12 },
  preview: { width: 75, height: 75, borderRadius: 10, backgroundColor: palette.line },
  fileName: { fontSize: 14, textAlign: 'center', color: palette.text },
  error: { color: ThemeConstants.TEXT_INPUT_ERROR },
  label: { marginTop: 20, paddingBottom: 6, fontSize: 13, color: palette.muted },
});
