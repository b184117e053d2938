import { StyleSheet, View } from 'react-native';

import type { LineBreedingResult } from '#/api/breeders/LineBreedingResult';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

const titles = ['Common Ancestor', 'Relationship to Buck', 'Relationship to Doe'];

/** The score of a pair, the verdict on it, and the ancestors that both have. */
export function Relatedness({ result }: { result: LineBreedingResult }) {
  const { total, message, ancestors = [] } = result;
  const score = Number.parseFloat(String(total));
  const rows = ancestors.map((row) => [
    row.common_ancestor || '--',
    row.relationship_to_buck,
    row.relationship_to_doe,
  ]);
  return (
    <View aria-live="polite" style={styles.result}>
      <AppText style={styles.text}>
        {'Relatedness Score: '}
        <AppText fontType={ThemeConstants.HELVETICA_BOLD}>
          {Number.isNaN(score) ? '--' : `${score.toFixed(2)}%`}
        </AppText>
      </AppText>
      {!!message && <AppText style={styles.text}>{message}</AppText>}
      <View style={styles.table}>
        {[titles, ...rows].map((cells, index) => (
          <View key={index} style={[styles.row, index === 0 && styles.head]}>
            {cells.map((text, column) => (
              <AppText
                key={column}
                fontType={index === 0 ? ThemeConstants.HELVETICA_BOLD : undefined}
                style={styles.cell}
              >
                {text}
              </AppText>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { gap: 8, marginTop: 24 },
  text: { fontSize: 16, lineHeight: 22, color: palette.text },
  table: { marginTop: 8, marginHorizontal: -16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  head: { backgroundColor: palette.ground },
  cell: {
    flex: 1,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    color: palette.text,
  },
});
