/*
 * Turns plain data into cards: each section gets a heading and one pressable row per entry, with a
 * coloured tile, a label and a chevron. There is no state and no navigation here, as a press just
 * runs the entry's own `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

/**
 * `label` is the React key of the row, so it must be unique within its section. `isRound` makes
 * the tile a disc and replaces the section's colour.
 */
export type MenuEntry = { label: string; icon: string; isRound?: boolean; onPress: () => void };
export type MenuSection = { title: string; color: string; entries: MenuEntry[] };

/** Cards of entries that lead elsewhere, each card under its title. */
export function MenuSections({ sections }: { sections: MenuSection[] }) {
  // The cards come back as a bare array without a view around them, so the distance between them
  // is the parent's concern. Titles serve as keys and must differ.
  return sections.map(({ title, color, entries }) => (
    <View key={title} style={styles.card}>
      <View accessible role="heading">
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
          {title}
        </AppText>
      </View>
      {entries.map(({ label, icon, isRound, onPress }, index) => (
        <TouchArea key={label} accessibilityLabel={label} style={styles.row} onPress={onPress}>
          <View style={[styles.tile, { backgroundColor: color }, isRound && styles.round]}>
            <AppIcon color={palette.white} name={icon} size={15} />
          </View>
          <View style={[styles.name, index < entries.length - 1 && styles.parted]}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={1} style={styles.label}>
              {label}
            </AppText>
            <ChevronIcon color={palette.firmLine} direction="right" />
          </View>
        </TouchArea>
      ))}
    </View>
  ));
}

/**
 * The line between rows belongs to `name`, not to `row`, so it starts beside the tile: 16 of
 * padding, 30 of tile and 14 of gap put it 60 from the card's edge. `round` comes last in the
 * tile's styles, which lets its background win.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: 14,
    paddingBottom: 4,
    paddingLeft: 16,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  title: { marginBottom: 4, fontSize: 22, lineHeight: 28, color: palette.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52 },
  tile: { alignItems: 'center', justifyContent: 'center', width: 30, height: 30, borderRadius: 7 },
  round: { borderRadius: 15, backgroundColor: palette.fainter },
  name: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingRight: 12,
  },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.ground },
  label: { flexShrink: 1, fontSize: 17, lineHeight: 22, color: palette.text },
});
