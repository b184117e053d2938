import { StyleSheet } from 'react-native';

import { palette } from '#/ui/core/palette';

/** A page of cards, no wider on a tablet than lines can be read. */
export const pageStyles = StyleSheet.create({
  screen: { backgroundColor: palette.ground },
  content: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 700, padding: 16, paddingBottom: 32 },
  card: { gap: 12, padding: 16 },
  heading: { fontSize: 18, color: palette.text },
});
