import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { palette } from '#/ui/core/palette';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { ChainSelectSheet } from '#/breeding/chains/ChainSelectSheet';
import type { BirthForm } from './useBirthReport';

/** The fields of a birth report, in a sheet or on a screen. */
export function BirthFields({ form, onPickPlan }: { form: BirthForm; onPickPlan: () => void }) {
  const { entry, change, chains, showsErrors } = form;
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  const isPlanMissing = showsErrors && !entry.plan;
  const errorOf = (text: string, error = 'This field is required.') =>
    showsErrors && !text.trim() ? error : undefined;
  return (
    <>
      <PickerButton
        infoview
        errorMessage="Breeder is required."
        helperText={HelperText.RecordBirthBreeders}
        isError={isPlanMissing}
        title="Breeders"
        titleColor={isPlanMissing ? palette.danger : undefined}
        value={entry.plan?.searchName}
        onPress={onPickPlan}
      />
      <DayField
        infoview
        day={entry.born}
        helperText={HelperText.RecordBirthDate}
        title="Date"
        onChange={(born) => change({ born })}
      />
      <AppTextInput
        infoview
        error={errorOf(entry.given_id, 'Litter ID is required.')}
        helperText={HelperText.RecordBirthLitterId}
        isUntouched={form.isUntouched('given_id')}
        label="Litter ID"
        value={entry.given_id}
        onChangeText={(given_id) => change({ given_id })}
      />
      <View style={styles.counts}>
        <View style={styles.count}>
          <AppTextInput
            infoview
            error={errorOf(entry.kits_amount)}
            helperText={HelperText.RecordBirthLiveKits}
            keyboardType="number-pad"
            label="#Born Live Kits"
            value={entry.kits_amount}
            onChangeText={(kits_amount) => change({ kits_amount })}
          />
        </View>
        <View style={styles.count}>
          <AppTextInput
            infoview
            error={errorOf(entry.dead_kits_amount)}
            helperText={HelperText.RecordBirthDeadKits}
            keyboardType="number-pad"
            label="#Born Dead Kits"
            value={entry.dead_kits_amount}
            onChangeText={(dead_kits_amount) => change({ dead_kits_amount })}
          />
        </View>
      </View>
      <PickerButton
        infoview
        helperText={HelperText.RecordBirthTemplate}
        title="Litter Task Template"
        value={entry.chain?.breed_chain.name}
        onPress={() => setChoosing(true)}
      />
      <AppTextInput
        isNewMultiline
        multiline
        label="Notes"
        value={entry.notes}
        onChangeText={(notes) => change({ notes })}
      />
      <BottomSheet height={0.7} visible={isChoosing && chains.length > 0} onClose={close}>
        {isChoosing && (
          <ChainSelectSheet
            isLitter
            breedChains={chains}
            closeModal={close}
            selectedBreedChain={entry.chain}
            onSelect={(chain) => change({ chain })}
          />
        )}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: 16 },
  count: { flex: 1 },
});
