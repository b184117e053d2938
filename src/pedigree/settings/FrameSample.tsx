import { StyleSheet, View } from 'react-native';

import { cardLook } from '#/pedigree/card/cardLook';
import { palette } from '#/ui/core/palette';

const borderColor = palette.slate;

/** An empty card in the frame of this name. */
export function FrameSample({ border }: { border: string }) {
  const { outer, inner } = cardLook({ border_type: border });
  return (
    <View style={[styles.card, outer, { borderColor }]}>
      <View style={[styles.inside, inner, { borderColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 75,
    height: 44,
    borderRadius: 6,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  inside: { flex: 1 },
});
