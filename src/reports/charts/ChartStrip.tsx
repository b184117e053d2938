import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { isAndroid } from '#/platform/device';

/** Scrolls a chart sideways where it is wider than its place. */
export function ChartStrip({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
      // Pieces of a chart that are out of sight give their memory back.
      removeClippedSubviews={isAndroid}
    >
      {children}
    </ScrollView>
  );
}
