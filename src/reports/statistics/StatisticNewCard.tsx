/*
 * Draws a coloured tile with a title, a main figure and up to two further lines over a faint icon.
 * What it says and its colour come from tileContent, so this component decides only on layout.
 * Tall tiles are at least 190 high and keep their figures on the left; the others start at 100 and
 * align the main and third lines to the right.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ProfileStatistics } from '#/api/reports/ProfileStatistics';
import type { StatisticTypes } from '#/core/enums/statistics';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

import { tileContent, type TileOptions } from './tileContent';

type StatisticNewCardProps = TileOptions & {
  type: StatisticTypes;
  statistics: ProfileStatistics;
  /**
   * Applied before the height and the colour, so it can change margins or width but neither
   * minHeight nor backgroundColor.
   */
  style?: StyleProp<ViewStyle>;
};

/** One figure of an animal or a litter, on a coloured tile. */
export function StatisticNewCard({ type, statistics, style, ...options }: StatisticNewCardProps) {
  // Props other than type, statistics and style are passed on as the options. An empty third or
  // fourth is turned into false before rendering, which leaves its line out.
  const { icon, color, title, main, isFine, third, fourth, isTall } = tileContent(type, statistics, options);
  // False on a tall tile, which a style list ignores.
  const side = !isTall && styles.right;
  return (
    <View style={[styles.tile, style, { minHeight: isTall ? 190 : 100, backgroundColor: color }]}>
      <AppIcon color="#00000026" name={icon} size={50} style={styles.icon} />
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.title}>
        {title}
      </AppText>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
        style={[isFine ? styles.fine : styles.main, side]}
      >
        {main}
      </AppText>
      {!!third && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={[styles.third, side]}>
          {third}
        </AppText>
      )}
      {!!fourth && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.fourth}>
          {fourth}
        </AppText>
      )}
    </View>
  );
}

const white = palette.white;

/**
 * The icon is placed absolutely, so it takes no room from the texts, and the tile cuts off
 * whatever reaches past its rounded corners.
 */
const styles = StyleSheet.create({
  tile: { margin: 5, padding: 20, borderRadius: 8, overflow: 'hidden' },
  icon: { position: 'absolute', right: 10, bottom: 10 },
  title: { fontSize: 14, lineHeight: 20, color: white },
  main: { fontSize: 24, lineHeight: 33, color: white },
  fine: { fontSize: 12, lineHeight: 20, color: '#555' },
  third: { fontSize: 14, lineHeight: 19, color: white },
  fourth: { fontSize: 18, lineHeight: 33, color: white },
  right: { textAlign: 'right' },
});
