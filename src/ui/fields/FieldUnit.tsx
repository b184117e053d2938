import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type FieldUnitProps = {
  text: string;
  /** The figure behind which it stands. Without one it stands at the right end. */
  figure?: string;
  style: StyleProp<ViewStyle>;
};

/** What the figure of a field is in. It lies over the field, which gets the touches. */
export function FieldUnit({ text, figure, style }: FieldUnitProps) {
  return (
    <View pointerEvents="none" style={[styles.place, style, !!figure && styles.behindFigure]}>
      {!!figure && (
        // As wide as the figure in the field, and out of sight.
        <AppText numberOfLines={1} style={styles.figure}>
          {figure}
        </AppText>
      )}
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  behindFigure: { left: 0 },
  figure: { flexShrink: 1, marginRight: 5, fontSize: 16, opacity: 0 },
  text: { fontSize: 15, color: palette.text },
});
