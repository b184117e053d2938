import { StyleSheet } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';

type NextBreedingProps = {
  /** The doe whose breeding has come to its end. */
  doe: Breeder | null;
  onAnswer: (wantsBreeding: boolean) => void;
  onClose: () => void;
};

/** Offers to go on with the doe that has just given birth, or missed. */
export function NextBreeding({ doe, onAnswer, onClose }: NextBreedingProps) {
  return (
    <CustomPopModal
      hideHeader
      footerButtons={[
        { title: 'No', onPress: () => onAnswer(false) },
        { title: 'Yes', onPress: () => onAnswer(true) },
      ]}
      visible={doe !== null}
      onRequestClose={onClose}
    >
      <AppText style={styles.question}>Do you want to schedule the next breed for this doe?</AppText>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  question: {
    padding: 24,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: ThemeConstants.PRIMARY_FONT_COLOR,
  },
});
