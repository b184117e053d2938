import { StyleSheet, View } from 'react-native';

import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { AppIcon } from '#/ui/core/AppIcon';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CardFrame } from '#/ui/cards/CardFrame';
import { type SwipeActions, SwipeRow } from '#/ui/lists/SwipeRow';
import { TextBadge } from '#/ui/cards/TextBadge';

type LedgerCardProps = {
  entry: LedgerEntry;
  showsClip: boolean;
  leftActions: SwipeActions;
  rightActions: SwipeActions;
  /** Without it the entry has no menu. */
  onMenuPress?: () => void;
};

/** An income in green, or an expense in red. */
export function LedgerCard({ entry, showsClip, leftActions, rightActions, onMenuPress }: LedgerCardProps) {
  const { name, date, amount, debit, category, images } = entry;
  return (
    <SwipeRow leftActions={leftActions} rightActions={rightActions}>
      <CardFrame noPadding accessibilityLabel={name} parentStyle={styles.card}>
        <View style={styles.facts}>
          <View style={[styles.line, styles.besideMenu]}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.name}>
              {name}
            </AppText>
            {showsClip && Boolean(images?.length) && (
              <AppIcon color={palette.faint} name="paperclip" size={13} />
            )}
          </View>
          <AppText style={styles.date}>{date}</AppText>
          <View style={[styles.line, styles.apart]}>
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
              style={[styles.amount, !debit && styles.expense]}
            >
              {amount}
            </AppText>
            {Boolean(category?.name) && (
              <TextBadge color={palette.muted} text={category.name.toUpperCase()} />
            )}
          </View>
        </View>
        {onMenuPress && (
          <MenuButton of={name} color={palette.faint} style={styles.menu} onPress={onMenuPress} />
        )}
      </CardFrame>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingVertical: 5 },
  facts: { gap: 3, padding: 14, paddingVertical: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 20, color: palette.text },
  date: { fontSize: 13, lineHeight: 17, color: palette.muted },
  amount: { fontSize: 17, lineHeight: 22, color: palette.primary },
  expense: { color: palette.loss },
  besideMenu: { marginRight: 34 },
  menu: { position: 'absolute', top: 0, right: 0 },
});
