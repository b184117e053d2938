import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FontSizes } from '#/core/enums/cageCards';
import { Images } from '#/ui/tables/Images';
import { CardHead } from './CardHead';
import type { DrawSlot } from './CardLayout';
import { SampleCode } from './SampleCode';

// Narrower columns couldn't be read. Where the screen can't be turned the card scrolls.
const leastWidth = 520;

/** A card that lies on its side: the logo and two large values above, the code to the left of the body. */
export function LyingCard({
  slot,
  foot,
  children,
}: {
  slot: DrawSlot;
  foot?: ReactNode;
  children: ReactNode;
}) {
  const [room, setRoom] = useState(0);
  return (
    <>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      >
        <View style={{ width: Math.max(room, leastWidth) }}>
          <View style={styles.row}>
            <View style={styles.logo}>
              <CardHead picture={Images.PedigreeLogo} />
            </View>
            <View style={styles.fill}>{slot(1, { fontSize: FontSizes.Large })}</View>
            <View style={styles.fill}>{slot(2, { fontSize: FontSizes.Large })}</View>
          </View>
          <View style={styles.row}>
            <SampleCode />
            <View style={styles.fill}>{children}</View>
          </View>
        </View>
      </ScrollView>
      {foot}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginBottom: 8 },
  logo: { width: '30%' },
  fill: { flex: 1 },
});
