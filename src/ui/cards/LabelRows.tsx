import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

type Labelled = readonly [label: string, value: string | number];

type LabelRowsProps = {
  /** A second pair stands at the right, or below where there is no room. */
  rows: readonly (readonly (Labelled | false | null | undefined)[])[];
  color?: string;
};

/** The facts on a card, such as "ID: 12". */
export function LabelRows({ rows, color = palette.text }: LabelRowsProps) {
  return (
    <View style={styles.rows}>
      {rows.map((pairs, index) => (
        <View key={index} style={styles.row}>
          {pairs.map(
            (pair) =>
              pair && (
                <AppText key={pair[0]} numberOfLines={2} style={[styles.text, { color }]}>
                  {pair[0]}: {pair[1]}
                </AppText>
              ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  text: { fontSize: 14, lineHeight: 18 },
});
