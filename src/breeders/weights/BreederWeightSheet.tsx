import { StyleSheet, View } from 'react-native';

import type { WeighedBreeder } from '#/breeders/editor/BreederDraft';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { SaveBar } from '#/ui/forms/SaveBar';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { WeightHistoryEditor } from '#/ui/weights/WeightHistoryEditor';
import { type SavedWeights, useBreederWeights } from './useBreederWeights';

type BreederWeightSheetProps = {
  /** Whose weights are shown; the sheet is closed without one. A breeder without an `id` is not sent anywhere. */
  breeder: WeighedBreeder | null | undefined;
  /** The weights are saved. A host that keeps the breeder's record open takes them over. */
  afterSave?: (weights: SavedWeights) => unknown;
  /** Takes the breeder away again. */
  closeModal: () => void;
  /** A task asks for a weighing: as long as nothing was entered, it isn't done. */
  isTask?: boolean;
};

/** The weighings of a breeder, and the place to add one. */
export function BreederWeightSheet({ breeder, closeModal, ...options }: BreederWeightSheetProps) {
  return (
    // A tap beside the sheet would throw away what was weighed.
    <BottomSheet backdropCloses={false} height={0.9} visible={Boolean(breeder)} onClose={closeModal}>
      {breeder && <BreederWeights key={breeder.id} {...options} breeder={breeder} closeModal={closeModal} />}
    </BottomSheet>
  );
}

function BreederWeights(props: Parameters<typeof useBreederWeights>[0]) {
  const weights = useBreederWeights(props);
  return (
    <View style={styles.sheet}>
      <SheetHeader right={{ text: 'Cancel', onPress: weights.cancel }} title="Weight" />
      <KeyboardScroll
        contentContainerStyle={styles.content}
        foot={
          <SaveBar error={weights.error} isSaving={weights.isSaving} onPress={() => void weights.save()} />
        }
      >
        {Boolean(weights.name) && (
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.name}>
            {weights.name}
          </AppText>
        )}
        <AppText style={styles.label}>Weight</AppText>
        <WeightHistoryEditor showsUnits history={weights} isLoading={weights.isLoading} listTitle="History" />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: palette.white },
  content: { padding: 16, paddingBottom: 24 },
  name: { paddingBottom: 14, fontSize: 20, color: palette.text },
  label: { fontSize: 13, color: palette.muted },
});
