import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ImageRef } from '#/api/images/ImageRef';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { CardNew, type CardNewProps } from './CardNew';
import { type FactRowsProps, FactRows } from './FactRows';

type FactCardProps = FactRowsProps &
  Pick<CardNewProps, 'accessibilityLabel' | 'selectedStyle' | 'onPress'> & {
    photo?: Pick<ImageRef, 'path'>;
    title: string;
    badge?: ReactNode;
    /** Below the title, side by side where there is room. */
    notes: readonly string[];
    /** What the menu is for, when the title names something else. */
    menuOf?: string;
    onMenuPress?: () => void;
    /** Stands below the facts. */
    children?: ReactNode;
  };

/** A record's card: a heading that names whom it is about, with a menu, and the facts below. */
export function FactCard({
  photo,
  title,
  badge,
  notes,
  menuOf = title,
  onMenuPress,
  facts,
  missing,
  children,
  ...card
}: FactCardProps) {
  return (
    <CardNew noPadding parentStyle={styles.card} {...card}>
      <View style={styles.head}>
        {photo && <AnimalPhoto image={photo} size={50} />}
        <View style={styles.names}>
          <View style={styles.line}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.title}>
              {title || '--'}
            </AppText>
            {badge}
          </View>
          <View style={styles.line}>
            {notes.map((note, index) => (
              <AppText key={index} style={styles.note}>
                {note}
              </AppText>
            ))}
          </View>
        </View>
        {onMenuPress && <MenuButton of={menuOf} size={22} style={styles.menu} onPress={onMenuPress} />}
      </View>
      <View style={styles.facts}>
        <FactRows facts={facts} missing={missing} />
      </View>
      {children}
    </CardNew>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 14,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  names: { flex: 1, gap: 3, paddingVertical: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 2 },
  title: { flexShrink: 1, fontSize: 17, lineHeight: 21, color: palette.text },
  note: { flexShrink: 1, fontSize: 13, lineHeight: 17, color: palette.muted },
  menu: { alignSelf: 'stretch', height: 'auto' },
  facts: { paddingHorizontal: 14, paddingVertical: 10 },
});
