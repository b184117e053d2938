import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type Figure = {
  caption: string;
  value: ReactElement;
  /** How wide the column is beside the others. */
  share?: number;
};

/** The lower half of a record's card: its figures side by side, each over its caption. */
export function FigureColumns({ figures }: { figures: readonly Figure[] }) {
  return (
    <View style={styles.columns}>
      {figures.map(({ caption, value, share = 1 }, index) => (
        <View key={caption} style={[styles.column, { flexGrow: share }, index > 0 && styles.parted]}>
          {value}
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.caption}>
            {caption}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingVertical: 10 },
  column: {
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 2,
  },
  parted: { borderLeftWidth: 1, borderLeftColor: palette.line },
  caption: { fontSize: 10, letterSpacing: 0.3, color: palette.muted },
});
