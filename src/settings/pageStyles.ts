import { StyleSheet } from 'react-native';

import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** A page of cards, no wider on a tablet than lines can be read. */
export const pageStyles = StyleSheet.create({
  screen: { backgroundColor: ThemeConstants.NEW_BACKGROUND_COLOR },
  content: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 700, padding: 16, paddingBottom: 32 },
  card: { gap: 12, padding: 16 },
  heading: { fontSize: 18, color: ThemeConstants.PRIMARY_FONT_COLOR },
});
