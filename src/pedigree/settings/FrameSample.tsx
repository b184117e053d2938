import { StyleSheet, View } from 'react-native';

import { cardLook } from '#/pedigree/card/cardLook';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

const borderColor = ThemeConstants.BORDERCOLOR;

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
    backgroundColor: ThemeConstants.WHITE_COLOR,
    overflow: 'hidden',
  },
  inside: { flex: 1 },
});
