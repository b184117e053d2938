import { type ReactNode, useState } from 'react';
import { StyleSheet, type StyleProp, View, type ViewStyle } from 'react-native';

import { ScrollListeners } from './useScrollWay';

/** The background of a screen. */
export function MasterView({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [listeners] = useState(() => new Set<(isReadingOn: boolean) => void>());
  return (
    <ScrollListeners value={listeners}>
      <View style={[styles.screen, style]}>{children}</View>
    </ScrollListeners>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#f6f6f6' } });
