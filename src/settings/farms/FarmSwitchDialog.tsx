/*
 * Draws the question put before a farm switch, driven wholly by the dialog object of
 * useFarmSwitch. A farm in that object opens it and null hides it, so it keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import type { useFarmSwitch } from './useFarmSwitch';

/** Asks before the app changes over to another farm. */
export function FarmSwitchDialog(dialog: ReturnType<typeof useFarmSwitch>['dialog']) {
  const { farm, isSwitching, onConfirm, onCancel } = dialog;
  // While a switch runs, both buttons are disabled and a close request is ignored, so it cannot be
  // cancelled or confirmed twice from here. The name falls back to an empty string because the
  // body is also built while farm is null.
  return (
    <CustomPopModal
      autoDismiss={false}
      footerButtons={[
        { title: 'No', isDisabled: isSwitching, onPress: onCancel },
        { title: isSwitching ? 'Switch Farm...' : 'Yes', isDisabled: isSwitching, onPress: onConfirm },
      ]}
      title="Switch to testing farm"
      visible={farm !== null}
      onRequestClose={() => !isSwitching && onCancel()}
    >
      <View style={styles.body}>
        <AppText style={styles.question}>{`Do you want to switch to "${farm?.name ?? ''}"?`}</AppText>
        <AppText style={styles.note}>The app will refresh</AppText>
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, padding: 20 },
  question: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: palette.text },
  note: { fontSize: 13, textAlign: 'center', color: palette.muted },
});
