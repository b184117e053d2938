import { StyleSheet, View } from 'react-native';

import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardNew } from '#/ui/cards/CardNew';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type NoteCardProps = {
  /** When the note was written, or where. */
  title: string;
  isTitled?: boolean;
  text: string;
  onMenuPress?: () => void;
};

/** One note, in its whole length. */
export function NoteCard({ title, isTitled = false, text, onMenuPress }: NoteCardProps) {
  return (
    <CardNew parentStyle={styles.card} style={styles.content}>
      <View style={styles.texts}>
        {isTitled ? (
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.text}>
            {title}
          </AppText>
        ) : (
          <AppText style={styles.date}>{title}</AppText>
        )}
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
          {text}
        </AppText>
      </View>
      {onMenuPress && (
        <MenuButton of={text} color={palette.primary} size={26} style={styles.menu} onPress={onMenuPress} />
      )}
    </CardNew>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  content: { flexDirection: 'row', alignItems: 'center', paddingRight: 0 },
  texts: { flex: 1, gap: 4, paddingLeft: 14, paddingVertical: 12 },
  date: { fontSize: 13, color: palette.muted },
  text: { fontSize: 16, lineHeight: 21, color: palette.text },
  menu: { alignSelf: 'stretch', width: 52, height: 'auto' },
});
