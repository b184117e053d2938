import { StyleSheet } from 'react-native';

export const fieldStyles = StyleSheet.create({
  /** A glyph at the right end of a field, with room for a finger. */
  accessory: {
    alignItems: 'flex-end',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginTop: 8,
    paddingRight: 2,
  },
});
