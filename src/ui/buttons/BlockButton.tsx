/*
 * Draws a menu row with an icon, a label and an arrow at the end. The type is at once the label,
 * the key to the icon in `glyphs` and the value passed to `onPress`. While `isLoading` is set, the
 * row ignores presses and a spinner stands in for the arrow; the parent has to clear the flag to
 * make it usable again.
 */
import { StyleSheet, View } from 'react-native';

import { BlockButtonType } from '#/core/enums/buttons';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { ProgressIndicator } from './ProgressIndicator';

type BlockButtonProps = {
  type: BlockButtonType;
  /**
   * Gets the type of the row, so one handler can serve a whole menu.
   */
  onPress?: (type: BlockButtonType) => void;
  /**
   * Leaves out the line below the row, which otherwise parts it from the next.
   */
  isLastItem?: boolean;
  isLoading?: boolean;
};

/**
 * A type may be left out: its row then has no icon, and the label starts at 15 points instead of
 * 26 + 15 = 41.
 */
const glyphs: Partial<Record<BlockButtonType, string>> = {
  [BlockButtonType.Litter]: 'th',
  [BlockButtonType.Kits]: 'th',
  [BlockButtonType.Timeline]: 'calendar-alt',
  [BlockButtonType.Pedigree]: 'share-alt',
  [BlockButtonType.Ledger]: 'calculator',
  [BlockButtonType.Attachments]: 'paperclip',
  [BlockButtonType.Notes]: 'copy',
  [BlockButtonType.Stats]: 'chart-line',
  [BlockButtonType.Growth]: 'chart-line',
  [BlockButtonType.Production]: 'chart-line',
  [BlockButtonType.GestationDays]: 'chart-bar',
  [BlockButtonType.DoeMisses]: 'chart-bar',
  [BlockButtonType.LitterSize]: 'chart-bar',
  [BlockButtonType.DoeCosts]: 'chart-bar',
  [BlockButtonType.SurvivalRates]: 'chart-bar',
  [BlockButtonType.LiveAndDiedKits]: 'chart-bar',
  [BlockButtonType.KitWeight]: 'chart-bar',
  [BlockButtonType.GrowthRate]: 'chart-bar',
  [BlockButtonType.ButcherAge]: 'chart-bar',
  [BlockButtonType.CauseOfDeath]: 'chart-bar',
  [BlockButtonType.BuckMisses]: 'chart-bar',
  [BlockButtonType.MeatProduced]: 'chart-pie',
  [BlockButtonType.AccountSettings]: 'cog',
  [BlockButtonType.Referrals]: 'users',
  [BlockButtonType.SocialAccounts]: 'globe',
  [BlockButtonType.ChangePassword]: 'lock',
};

/** One row of a menu list. */
export function BlockButton({ type, onPress, isLastItem = false, isLoading = false }: BlockButtonProps) {
  const glyph = glyphs[type];
  return (
    <TouchArea
      aria-busy={isLoading}
      disabled={isLoading}
      style={[styles.row, !isLastItem && styles.parted]}
      onPress={() => onPress?.(type)}
    >
      {!!glyph && (
        <View style={styles.glyph}>
          <AppIcon name={glyph} size={20} color={palette.fainter} />
        </View>
      )}
      <AppText adjustSpacing numberOfLines={1} style={styles.label}>
        {type}
      </AppText>
      {isLoading ? (
        <ProgressIndicator size="small" style={styles.spinner} />
      ) : (
        <AppIcon name="angle-right" size={20} color={palette.fainter} />
      )}
    </TouchArea>
  );
}

/**
 * The spinner may not grow and has a basis of 20, the size of the arrow, so the label keeps its
 * width when loading starts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48 },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.line },
  // Glyphs differ in width; the labels below each other start at one line.
  glyph: { alignItems: 'center', width: 26 },
  label: { flex: 1, marginLeft: 15, fontSize: 16, color: palette.text },
  spinner: { flexGrow: 0, flexBasis: 20 },
});
