import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { latestOf } from '#/kits/weighings';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

type KitEntryCardProps = {
  kit: Kit;
  /** What tells it from the others. */
  number: string;
  /** Tells what the kit weighed last. */
  showsWeight: boolean;
  /** The fields need the width of the card, and stand below the rest. */
  isWide?: boolean;
  /** The fields for this kit. */
  children: ReactNode;
};

const looks = {
  doe: { ground: '#fae4ec', edge: palette.doe },
  buck: { ground: '#e5faff', edge: palette.buckBright },
  unknown: { ground: '#f0f0f0', edge: '#d5d5d5' },
};

/** One of the kits that are weighed or sold together, on the colour of its sex. */
export function KitEntryCard({ kit, number, showsWeight, isWide = false, children }: KitEntryCardProps) {
  const { ground, edge } = looks[kit.sex || 'unknown'];
  return (
    <View
      accessibilityLabel={`Kit ${number}`.trim()}
      role="group"
      style={[styles.card, isWide && styles.wide, { backgroundColor: ground, borderColor: edge }]}
    >
      <View style={[styles.photo, { backgroundColor: edge }]}>
        <AnimalPhoto image={kit.image} size={48} />
      </View>
      <View style={styles.facts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={2} style={styles.id}>
          {number || '--'}
        </AppText>
        {showsWeight && (
          <AppText style={styles.weight}>{latestOf(kit, kit.weight_slug_array) || '--'}</AppText>
        )}
      </View>
      <View style={[styles.entry, isWide && styles.below]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 72,
    marginTop: 10,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  wide: { flexWrap: 'wrap', rowGap: 0 },
  photo: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10 },
  facts: { flex: 1, gap: 4, paddingVertical: 8 },
  id: { fontSize: 16, lineHeight: 20, color: palette.text },
  weight: { fontSize: 14, lineHeight: 18, color: palette.softText },
  entry: { flex: 1.3, justifyContent: 'center', paddingVertical: 8 },
  below: { flexGrow: 1, flexShrink: 0, flexBasis: '100%', paddingLeft: 10 },
});
