/*
 * Stacks a bold title over its explanatory text, both shown just as the props give them. The
 * wrapping view owns the gap between the two and the margin below, so neither text needs spacing
 * of its own.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** What a group of choices is about. */
export function SettingsHeading({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.heading}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
        {title}
      </AppText>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4, marginBottom: 8 },
  title: { fontSize: 18, color: palette.text },
  text: { fontSize: 15, lineHeight: 20, color: palette.slate },
});
