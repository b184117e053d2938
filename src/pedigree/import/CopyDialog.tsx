import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DialogFooter } from '#/ui/dialogs/DialogFooter';
import { DialogFrame } from '#/ui/dialogs/DialogFrame';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { DoePicker, KitPicker } from './CopySourcePickers';
import { type PedigreeCopy, PedigreeCopyLine } from './usePedigreeCopy';

/** Asks whose ancestors are to be copied, and on which side. */
export function CopyDialog({ copy }: { copy: PedigreeCopy }) {
  const [isChoosing, setChoosing] = useState(false);
  const { isSaving, isKit } = copy;
  const Picker = isKit ? KitPicker : DoePicker;
  return (
    <DialogFrame
      footer={
        <DialogFooter
          buttons={[
            { title: 'Cancel', isDisabled: isSaving, onPress: copy.close },
            {
              title: isSaving ? 'Importing...' : 'Import Data',
              isDisabled: isSaving,
              onPress: () => void copy.importData(),
            },
          ]}
        />
      }
      header="growing"
      title={`Do you want to import data for ${copy.title}?`}
      visible={copy.isOpen}
      onRequestClose={() => !isSaving && copy.close()}
    >
      <View style={styles.body}>
        <AppText style={styles.text}>
          Select breeder to copy, and current pedigree data will be replaced.
        </AppText>
        <PickerButton
          errorMessage={copy.sourceError}
          isDisabled={isSaving}
          isError={Boolean(copy.sourceError)}
          title="Copy from"
          value={copy.source?.name}
          onPress={() => setChoosing(true)}
        />
        <OptionsPicker
          errorMessage={copy.lineError}
          isDisabled={isSaving}
          options={PedigreeCopyLine}
          selectedOption={copy.line}
          title="Which line"
          onSelect={copy.setLine}
        />
      </View>
      <BottomSheet
        height={0.9}
        right={{ text: 'Cancel', onPress: () => setChoosing(false) }}
        title="Copy from"
        visible={isChoosing}
        onClose={() => setChoosing(false)}
      >
        <Picker
          selectedId={copy.source?.id}
          subjectId={copy.subjectId}
          onPick={(source) => {
            copy.setSource(source);
            setChoosing(false);
          }}
        />
      </BottomSheet>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20 },
  text: { fontSize: 15, lineHeight: 20, color: palette.text },
});
