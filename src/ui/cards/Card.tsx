import { StyleSheet, View } from 'react-native';

import { CardFrame, type CardProps } from './CardFrame';

/** Holds one record in a row, with a coloured bar at its right edge for a status. */
export function Card({ statusColor, style, ...card }: CardProps) {
  return (
    <CardFrame
      {...card}
      bar={
        statusColor && <View pointerEvents="none" style={[styles.bar, { backgroundColor: statusColor }]} />
      }
      statusColor={statusColor}
      style={[styles.row, style]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 5,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
  },
});
