import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import { AppTextInput } from '#/ui/fields/AppTextInput';

type AddParentDialogProps = {
  visible: boolean;
  parentType: 'Father' | 'Mother';
  isSaving: boolean;
  onAdd: (entries: { name: string; tattoo: string }) => Promise<boolean>;
  onCancel: () => void;
};

/** Asks for the little that a rabbit needs to be somebody's parent. The rest can follow in its profile. */
export function AddParentDialog({ visible, parentType, isSaving, onAdd, onCancel }: AddParentDialogProps) {
  const [name, setName] = useState('');
  const [tattoo, setTattoo] = useState('');

  function clear() {
    setName('');
    setTattoo('');
  }

  function cancel() {
    clear();
    onCancel();
  }

  async function add() {
    if (await onAdd({ name, tattoo })) clear();
  }

  return (
    <CustomPopModal
      footerButtons={[
        { title: 'Cancel', onPress: cancel, isDisabled: isSaving },
        { title: isSaving ? 'Adding...' : 'Add', onPress: add, isDisabled: isSaving },
      ]}
      title={`Add ${parentType === 'Father' ? 'father buck' : 'mother doe'}`}
      visible={visible}
      onRequestClose={() => !isSaving && cancel()}
    >
      <View style={styles.fields}>
        <AppTextInput
          autoFocus
          editable={!isSaving}
          label="Name"
          returnKeyType="next"
          value={name}
          onChangeText={setName}
        />
        <AppTextInput
          editable={!isSaving}
          label="ID"
          returnKeyType="done"
          value={tattoo}
          onChangeText={setTattoo}
          onSubmitEditing={add}
        />
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 } });
