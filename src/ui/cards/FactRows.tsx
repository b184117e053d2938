import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

export type Fact = readonly [label: string, value: string | null | undefined, color?: string];

export type FactRowsProps = {
  facts: readonly Fact[];
  /** Stands for a value that is missing. */
  missing?: string;
};

/** What is known of a record, a label and its value a line. */
export function FactRows({ facts, missing = '--' }: FactRowsProps) {
  return facts.map(([label, value, color = palette.text]) => (
    <View key={label} style={styles.line}>
      <AppText style={styles.label}>{label}</AppText>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={[styles.value, { color }]}>
        {value || missing}
      </AppText>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10, paddingVertical: 3 },
  label: { width: 112, fontSize: 14, lineHeight: 19, color: palette.muted },
  value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 19 },
});
