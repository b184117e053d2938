import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientView } from '#/platform/GradientView';
import { FloatingView } from '#/ui/core/FloatingView';
import { WindowContext } from '#/ui/core/WindowContext';

/**
 * Ends what scrolls above the buttons that float at its foot: of two controls over each other the wrong one gets pressed.
 * A thumb begins to scroll there, so only the corner around the button takes touches for itself.
 * In a sheet the button that takes the choice stands there, and the rows have none of their own.
 */
export function FootShade({ height, ground }: { height: number; ground: string }) {
  if (useContext(WindowContext)) return null;
  return (
    <FloatingView style={styles.place}>
      <View pointerEvents="none">
        <GradientView colors={[`${ground}00`, ground]} locations={[0, 0.12]}>
          <View style={{ height }} />
        </GradientView>
      </View>
      <View collapsable={false} style={styles.corner} />
    </FloatingView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  corner: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 76 },
});
