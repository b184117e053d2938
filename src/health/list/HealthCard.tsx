import { StyleSheet, View } from 'react-native';

import type { Ailment } from '#/api/health/Ailment';
import type { Treatment } from '#/api/health/Treatment';
import { defaultPicture } from '#/api/images/defaultPicture';
import { FactCard } from '#/ui/cards/FactCard';
import { type Fact, FactRows } from '#/ui/cards/FactRows';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

export type HealthCardProps = {
  record: Pick<Ailment | Treatment, 'name' | 'breeder' | 'kit'>;
  badge?: { text: string; isActive: boolean } | false;
  showsCage?: boolean;
  facts: readonly Fact[];
  /** What the open card shows besides, in one or more groups. Without any it can't be opened. */
  details: readonly (readonly Fact[])[];
  isOpen: boolean;
  onToggle: () => void;
  onMenuPress?: () => void;
};

/** An ailment or a treatment, and the animal that it is about. */
export function HealthCard({
  record: { name, breeder, kit },
  badge,
  showsCage = false,
  facts,
  details,
  isOpen,
  onToggle,
  onMenuPress,
}: HealthCardProps) {
  const subtitle = breeder
    ? `Breeder ID: ${breeder.tattoo || '--'}`
    : kit
      ? `Prefix: ${kit.prefix || '--'}`
      : '--';
  return (
    <FactCard
      badge={
        badge && (
          <View style={[styles.badge, badge.isActive && styles.activeBadge]}>
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
              style={[styles.badgeText, badge.isActive && styles.activeText]}
            >
              {badge.text}
            </AppText>
          </View>
        )
      }
      facts={facts}
      menuOf={name}
      notes={showsCage ? [subtitle, `Cage #: ${breeder?.cage || '--'}`] : [subtitle]}
      photo={{ path: breeder?.image?.path || defaultPicture }}
      title={breeder?.name ?? kit?.given_id ?? ''}
      onMenuPress={onMenuPress}
    >
      {isOpen &&
        details.map((group, index) => (
          <View key={index} style={styles.details}>
            <FactRows facts={group} />
          </View>
        ))}
      {details.length > 0 && (
        <TouchArea aria-expanded={isOpen} style={styles.toggle} onPress={onToggle}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.toggleText}>
            {isOpen ? 'Show less data' : 'Show more data'}
          </AppText>
        </TouchArea>
      )}
    </FactCard>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: '#e4f3e5' },
  activeBadge: { backgroundColor: '#fdf0d6' },
  badgeText: { fontSize: 12, lineHeight: 16, color: '#50af51' },
  activeText: { color: '#f4a03f' },
  details: { marginTop: 1, paddingHorizontal: 14, paddingVertical: 10, backgroundColor: '#eef7f0' },
  toggle: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  toggleText: { fontSize: 14, color: palette.primary },
});
