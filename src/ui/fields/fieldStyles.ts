import { StyleSheet } from 'react-native';

export const fieldStyles = StyleSheet.create({
  /** A glyph at the right end of a field, on the line of its text. */
  accessory: {
    alignItems: 'flex-end',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    width: 44,
    height: 32,
    marginTop: 20,
    paddingRight: 2,
  },
  unit: { top: 24, bottom: 2, right: 2 },
});
