/*
 * Draws a run of numbered card places as a grid, row by row from left to right, calling slot once
 * for each cell.
 */
import { StyleSheet, View } from 'react-native';

import type { DrawSlot } from './CardLayout';

type SlotRowsProps = { slot: DrawSlot; from: number; to: number; columns: number };

/** The places of a card's body, so many to a row. */
export function SlotRows({ slot, from, to, columns }: SlotRowsProps) {
  // Places 4 to 15 in two columns give 12 / 2 = 6 rows. The length of the range must be a multiple
  // of columns, because the last row is filled too: 4 to 8 would also draw 9.
  const rows = Math.ceil((to - from + 1) / columns);
  return Array.from({ length: rows }, (_, row) => (
    <View key={row} style={styles.row}>
      {Array.from({ length: columns }, (_cell, column) => (
        <View key={column} style={styles.cell}>
          {slot(from + row * columns + column)}
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  cell: { flex: 1 },
});
