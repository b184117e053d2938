import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type FieldUnitProps = { text: string; style: StyleProp<ViewStyle> };

/** What the figure of a field is in, at its right end. It lies over the field, which gets the touches. */
export function FieldUnit({ text, style }: FieldUnitProps) {
  return (
    <View pointerEvents="none" style={[styles.place, style]}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', justifyContent: 'center' },
  text: { fontSize: 15, color: palette.text },
});
