import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MenuButton } from '#/ui/buttons/MenuButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type RecordBandProps = {
  color?: string;
  photo: ReactNode;
  title: string;
  /** Stands between the title and the menu. */
  beside?: ReactNode;
  /** Below the title, such as `LabelRows`. */
  children?: ReactNode;
  onMenuPress?: () => void;
};

/** The upper half of a record's card: who it is, on a coloured ground. */
export function RecordBand({
  color = palette.primary,
  photo,
  title,
  beside,
  children,
  onMenuPress,
}: RecordBandProps) {
  return (
    <View style={[styles.band, !children && styles.low, { backgroundColor: color }]}>
      {photo}
      <View style={styles.facts}>
        <View style={styles.heading}>
          <View style={styles.name}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.title}>
              {title || '--'}
            </AppText>
          </View>
          {beside}
          {onMenuPress && <MenuButton of={title} color={palette.white} onPress={onMenuPress} />}
        </View>
        {children && <View style={styles.labels}>{children}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 14, paddingBottom: 10 },
  low: { paddingVertical: 6 },
  facts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  // On a view around the text: in a browser a third line would show in the text's own padding, and a long word would
  // push the menu away.
  name: { flex: 1, paddingVertical: 7 },
  title: { fontSize: 17, lineHeight: 21, color: palette.white },
  labels: { paddingRight: 14 },
});
