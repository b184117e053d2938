import { StyleSheet } from 'react-native';

export const fieldStyles = StyleSheet.create({
  /** A glyph at the right end of a field, wide enough for a finger. */
  accessory: { alignItems: 'flex-end', justifyContent: 'center', width: 44, height: 44 },
});
