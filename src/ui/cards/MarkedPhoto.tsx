import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '#/ui/core/palette';
import { CheckCircle } from './CheckCircle';

/** The photo on a card that can be marked. The check over a marked one is large, to be seen in the sun. */
export function MarkedPhoto({ isMarked = false, children }: { isMarked?: boolean; children: ReactNode }) {
  return (
    <View>
      {children}
      {isMarked && (
        <View pointerEvents="none" style={styles.over}>
          <View accessible accessibilityLabel="Marked" role="img" style={styles.disc}>
            <CheckCircle checked size={44} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 22, backgroundColor: palette.white },
});
