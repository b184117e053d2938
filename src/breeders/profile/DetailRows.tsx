import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type DetailRowsProps = {
  facts: readonly (readonly [title: string, value: string | number | null | undefined])[];
};

/** What is known of a record, a title and its value a row. */
export function DetailRows({ facts }: DetailRowsProps) {
  return (
    <View style={styles.card}>
      {facts.map(([title, value], index) => (
        <View key={title} style={[styles.row, index > 0 && styles.parted]}>
          <AppText style={styles.title}>{title}</AppText>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.value}>
            {value || '--'}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, borderRadius: 8, backgroundColor: palette.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 42,
    paddingVertical: 9,
  },
  parted: { borderTopWidth: 1, borderTopColor: palette.ground },
  title: { fontSize: 15, lineHeight: 20, color: palette.muted },
  value: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'right',
    color: palette.text,
  },
});
