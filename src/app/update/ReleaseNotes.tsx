/*
 * Shows a title over notes that scroll when they are taller than their box. The scroll view
 * reports its own height and that of its content, and comparing the two decides whether scrolling
 * is on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type ReleaseNotesProps = { notes?: string; title?: string; maxHeight?: number };

/** What a package brings, in a box that scrolls only when it must. */
export function ReleaseNotes({ notes, title = "What's new", maxHeight = 220 }: ReleaseNotesProps) {
  // Stays 0 until the content is measured, so scrolling starts switched off.
  const [height, setHeight] = useState(0);
  // Measured, not just taken from `maxHeight`, because the box may shrink in a low window: notes
  // 200 high fit in 220 but must scroll once only 150 is left.
  const [room, setRoom] = useState(maxHeight);
  return (
    <View style={styles.box}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.title}>
        {title}
      </AppText>
      <ScrollView
        scrollEnabled={height > room}
        style={{ maxHeight }}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}
      >
        <AppText style={styles.notes}>{notes}</AppText>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    gap: 6,
    padding: 12,
    borderRadius: 8,
    backgroundColor: palette.ground,
  },
  title: { fontSize: 15, lineHeight: 20, color: palette.text },
  notes: { fontSize: 15, lineHeight: 21, color: palette.softText },
});
