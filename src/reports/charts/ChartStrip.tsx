import { type ReactNode, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { isAndroid } from '#/platform/device';
import { SeenPart } from './SeenPart';

/** Scrolls a chart sideways where it is wider than its place. */
export function ChartStrip({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  /** How many screens lie to the left of the part in sight. */
  const [screen, setScreen] = useState(0);
  return (
    <ScrollView
      horizontal
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
      // Pieces of a chart that are out of sight give their memory back.
      removeClippedSubviews={isAndroid}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => setScreen(Math.floor(nativeEvent.contentOffset.x / width))}
    >
      <SeenPart value={{ from: (screen - 1) * width, to: (screen + 3) * width }}>{children}</SeenPart>
    </ScrollView>
  );
}
