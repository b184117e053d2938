import { StyleSheet, View } from 'react-native';

import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import type { useCategoryDialog } from './useCategoryDialog';

/** Asks for the name and the description of a category. */
export function CategoryDialog({ dialog }: { dialog: ReturnType<typeof useCategoryDialog> }) {
  const { isEditing, isSaving } = dialog;
  const [save, saving] = isEditing ? ['Update', 'Updating...'] : ['Add', 'Adding...'];
  return (
    <CustomPopModal
      footerButtons={[
        { title: 'Cancel', isDisabled: isSaving, onPress: dialog.cancel },
        { title: isSaving ? saving : save, isDisabled: isSaving, onPress: dialog.save },
      ]}
      title={`${isEditing ? 'Edit' : 'New'} Category`}
      visible={dialog.isOpen}
      onRequestClose={dialog.hide}
    >
      <View style={styles.fields}>
        <AppTextInput
          autoFocus
          error={dialog.nameError}
          label="Name"
          value={dialog.name}
          onChangeText={dialog.setName}
        />
        <AppTextInput
          isNewMultiline
          multiline
          label="Description"
          value={dialog.description}
          onChangeText={dialog.setDescription}
        />
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingBottom: 20 } });
