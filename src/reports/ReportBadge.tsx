/*
 * Centres a report's icon on a disc and leaves the icon's colour to the default in `Icon`.
 */
import { StyleSheet, View } from 'react-native';

import type { ReportTypes } from '#/core/enums/statistics';
import { palette } from '#/ui/core/palette';

import { Icon } from './Icon';

/**
 * Without `iconSize` the type's own default in `Icon` applies, between 22 and 30.
 */
type ReportBadgeProps = { type: ReportTypes; size: number; iconSize?: number };

/** The drawing of a report, white on a disc. */
export function ReportBadge({ type, size, iconSize }: ReportBadgeProps) {
  // Half the size as radius turns the square into a circle: 36 gives 18.
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <Icon height={iconSize} type={type} width={iconSize} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.primary },
});
