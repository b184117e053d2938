import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type UnfoldedProps = { isOpen: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A part of a card that opens and closes. Once open it stays mounted, so a half-written note outlives its closing. */
export function Unfolded({ isOpen, style, children }: UnfoldedProps) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen && <View style={[style, !isOpen && styles.closed]}>{children}</View>;
}

const styles = StyleSheet.create({ closed: { display: 'none' } });
