import { StyleSheet, View } from 'react-native';

import { restartByHand } from '#/core/restartByHand';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useInsets } from '#/ui/core/useInsets';

/** The red strip above every screen while there is no internet. */
export function OfflineBanner() {
  const { top } = useInsets();
  return (
    <View role="status" style={[styles.strip, { paddingTop: top + 8 }]}>
      <AppText style={styles.text}>You are currently offline.</AppText>
      <TouchArea accessibilityLabel="Reload" onPress={restartByHand}>
        <AppText style={[styles.text, styles.reload]}>Reload</AppText>
      </TouchArea>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    paddingBottom: 8,
    backgroundColor: '#d9342b',
  },
  text: { color: palette.white, fontSize: 14, lineHeight: 20 },
  reload: { textDecorationLine: 'underline' },
});
