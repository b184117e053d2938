import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** A word on a coloured ground: the kind or the state of a record. */
export function TextBadge({ text, color }: { text: string; color: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', paddingHorizontal: 7, paddingVertical: 3, borderRadius: 4 },
  text: { fontSize: 10, color: palette.white },
});
