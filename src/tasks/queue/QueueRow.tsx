import { StyleSheet } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type QueueRowProps = {
  texts: [type: string, status: string, reason: string];
  isHeading?: boolean;
  isFailed?: boolean;
  onPress?: () => void;
};

/** A piece of offline work, or the names of its columns. */
export function QueueRow({ texts, isHeading, isFailed, onPress }: QueueRowProps) {
  return (
    <TouchArea disabled={!onPress} style={styles.row} onPress={onPress}>
      {texts.map((text, column) => (
        <AppText
          key={column}
          numberOfLines={6}
          fontType={isHeading ? ThemeConstants.HELVETICA_BOLD : ThemeConstants.HELVETICA_NORMAL}
          style={[styles.cell, isFailed && column === 1 && styles.failed]}
        >
          {text}
        </AppText>
      ))}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: palette.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.line,
  },
  cell: { flex: 1, fontSize: 15, lineHeight: 20, color: palette.text },
  failed: { color: ThemeConstants.TEXT_INPUT_ERROR },
});
