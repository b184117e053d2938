import { StyleSheet, View } from 'react-native';

import type { Ailment } from '#/api/health/Ailment';
import type { Treatment } from '#/api/health/Treatment';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { CardNew } from '#/ui/lists/CardNew';
import { type Fact, FactRows } from '#/ui/lists/FactRows';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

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
  const title = breeder ? breeder.name : kit?.given_id;
  const subtitle = breeder
    ? `Breeder ID: ${breeder.tattoo || '--'}`
    : kit
      ? `Prefix: ${kit.prefix || '--'}`
      : '--';
  return (
    <CardNew noPadding parentStyle={styles.card}>
      <View style={styles.head}>
        <AnimalPhoto image={breeder?.image} size={48} />
        <View style={styles.names}>
          <View style={styles.line}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.title}>
              {title || '--'}
            </AppText>
            {badge && (
              <View style={[styles.badge, badge.isActive && styles.activeBadge]}>
                <AppText
                  fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
                  style={[styles.badgeText, badge.isActive && styles.activeText]}
                >
                  {badge.text}
                </AppText>
              </View>
            )}
          </View>
          <View style={styles.line}>
            <AppText style={styles.subtitle}>{subtitle}</AppText>
            {showsCage && <AppText style={styles.subtitle}>{`Cage #: ${breeder?.cage || '--'}`}</AppText>}
          </View>
        </View>
        {onMenuPress && (
          <TouchArea accessibilityLabel={`Menu of ${name}`} style={styles.menu} onPress={onMenuPress}>
            <MenuDotsIcon color={ThemeConstants.NEWPRIMARY_COLOR} size={26} />
          </TouchArea>
        )}
      </View>
      <View style={styles.body}>
        <FactRows facts={facts} />
      </View>
      {isOpen &&
        details.map((group, index) => (
          <View key={index} style={[styles.body, styles.details]}>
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
    borderBottomColor: ThemeConstants.NEW_BACKGROUND_COLOR,
  },
  names: { flex: 1, gap: 3, paddingVertical: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 2 },
  title: { flexShrink: 1, fontSize: 17, lineHeight: 21, color: ThemeConstants.PRIMARY_FONT_COLOR },
  subtitle: { fontSize: 13, lineHeight: 17, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: '#e4f3e5' },
  activeBadge: { backgroundColor: '#fdf0d6' },
  badgeText: { fontSize: 12, lineHeight: 16, color: '#50af51' },
  activeText: { color: '#f4a03f' },
  menu: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 48 },
  body: { paddingHorizontal: 14, paddingVertical: 10 },
  details: { marginTop: 1, backgroundColor: '#eef7f0' },
  toggle: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  toggleText: { fontSize: 14, color: ThemeConstants.PRIMARY_GREEN },
});
