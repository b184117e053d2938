import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';

type SaleConfirmationProps = {
  visible: boolean;
  /** What is sold. */
  name: string;
  /** The address of the buyer, if one was chosen. */
  email: string | undefined;
  isSaving: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Asks before rabbits are sold, and says to whom their records go. */
export function SaleConfirmation({
  visible,
  name,
  email,
  isSaving,
  onConfirm,
  onCancel,
}: SaleConfirmationProps) {
  return (
    <CustomPopModal
      hideHeader
      visible={visible}
      footerButtons={[
        { title: 'Cancel', isDisabled: isSaving, onPress: onCancel },
        { title: isSaving ? 'Save changes...' : 'Confirm', isDisabled: isSaving, onPress: onConfirm },
      ]}
      onRequestClose={() => !isSaving && onCancel()}
    >
      <View style={styles.body}>
        {email !== undefined ? (
          <>
            <AppText style={styles.question}>{`Are you sure you want to transfer ${name}?`}</AppText>
            <AppText style={styles.text}>
              {'We will transfer '}
              <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{name}</AppText>
              {' to the email address: '}
              <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{email}</AppText>
            </AppText>
          </>
        ) : (
          <AppText style={styles.question}>{`Are you sure you want to sold ${name}?`}</AppText>
        )}
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 20 },
  question: {
    fontSize: 17,
    lineHeight: 23,
    color: palette.text,
    textAlign: 'center',
  },
  text: { fontSize: 15, lineHeight: 21, color: palette.text, textAlign: 'center' },
});
