import { StyleSheet, View } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { AppWindow } from '#/ui/core/AppWindow';
import { palette } from '#/ui/core/palette';

/** Covers the screen while something must not be interrupted. The user can't close it. */
export function BusyOverlay({ visible, text }: { visible: boolean; text?: string }) {
  return (
    <AppWindow label={text ?? 'Please wait'} visible={visible}>
      <View pointerEvents="none" style={styles.screen}>
        <View aria-live="polite" style={styles.box}>
          <ProgressIndicator color={palette.fainter} size="small" style={styles.spinner} />
          {Boolean(text) && <AppText style={styles.text}>{text}</AppText>}
        </View>
      </View>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minWidth: 90,
    height: 90,
    paddingHorizontal: 24,
    borderRadius: 5,
    backgroundColor: palette.white,
  },
  spinner: { flexGrow: 0, flexBasis: 'auto' },
  text: { fontSize: 16, color: palette.text },
});
