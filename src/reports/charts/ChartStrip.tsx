import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** Scrolls a chart sideways where it is wider than its place. */
export function ChartStrip({ children }: { children: ReactNode }) {
  return (
    <ScrollView horizontal contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
      {children}
    </ScrollView>
  );
}
