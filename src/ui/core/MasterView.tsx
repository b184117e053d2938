/*
 * Fills a screen with a grey ground inside its own `ScrollGround`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, View, type ViewStyle } from 'react-native';

import { ScrollGround } from './ScrollGround';

/** The background of a screen. */
export function MasterView({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  // `style` comes last, so a caller's values win over the grey and the `flex`.
  return (
    <ScrollGround>
      <View style={[styles.screen, style]}>{children}</View>
    </ScrollGround>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#f6f6f6' } });
