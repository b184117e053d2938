import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Figure } from '#/api/reports/reports';
import { Card } from '#/ui/cards/Card';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type SummaryCardProps = {
  title: string;
  color: string;
  Icon: ComponentType<{ color: string; size: number }>;
  /** One figure that matters more than the others. */
  figure?: Figure;
  /** A figure that isn't known yet leaves its place empty. */
  lines: (readonly [figure: Figure | undefined, label: string])[];
  onPress?: () => void;
};

/** A few figures about one part of the rabbitry, and the way there if there is one. */
export function SummaryCard({ title, color, Icon, lines, onPress, ...main }: SummaryCardProps) {
  return (
    <Card
      height={cardHeight}
      parentStyle={styles.place}
      role={onPress && 'button'}
      style={styles.card}
      onPress={onPress}
    >
      <View style={[styles.badge, { backgroundColor: color }]}>
        <Icon color={palette.white} size={26} />
      </View>
      <View style={styles.texts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.title}>
          {title}
        </AppText>
        {'figure' in main && (
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.figure}>
            {main.figure}
          </AppText>
        )}
        {lines.map(([figure, label]) => (
          <AppText key={label} fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.line}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}>{figure}</AppText>
            {` ${label}`}
          </AppText>
        ))}
      </View>
    </Card>
  );
}

// Room for a title and three lines, so that no card grows when its figures arrive.
const cardHeight = 116;

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 320 },
  card: { alignItems: 'center', gap: 16, paddingLeft: 16 },
  badge: { alignItems: 'center', justifyContent: 'center', width: 52, height: 52, borderRadius: 26 },
  texts: { flex: 1 },
  title: { fontSize: 17, lineHeight: 26, color: palette.text },
  figure: { minHeight: 36, fontSize: 28, lineHeight: 36, color: palette.text },
  line: { fontSize: 15, lineHeight: 21, color: palette.softText },
});
