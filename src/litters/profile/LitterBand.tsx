/*
 * Draws the coloured strip of a litter profile: up to two parents with photo and name, then two
 * columns of facts. A touch on a photo passes that parent to the caller, which decides where to
 * go. The strip can be drawn before the litter has loaded.
 */
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { KitPhoto } from '#/kits/KitPhoto';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TickerText } from '#/ui/core/TickerText';
import { TouchArea } from '#/ui/core/TouchArea';
import { useInsets } from '#/ui/core/useInsets';

/**
 * Partial because the profile passes an empty object until it has a litter: then no parent is
 * drawn and each fact reads "--".
 */
type LitterBandProps = { litter: Partial<Litter>; color: string; onOpenParent: (parent: Breeder) => void };

/** Whose litter the profile is about, and its key facts. */
export function LitterBand({ litter, color, onOpenParent }: LitterBandProps) {
  const insets = useInsets();
  const { born, bred, kitsForButchCount, given_id } = litter;
  // Puts the buck before the doe whatever order the litter lists them in. A parent that isn't
  // found becomes an empty array, which `flatMap` drops, so a litter with only a doe gives one
  // entry and no gap.
  const parents = ['buck', 'doe'].flatMap((sex) => litter.parents?.find((one) => one.sex === sex) ?? []);
  return (
    <View
      style={[
        styles.band,
        { backgroundColor: color, paddingLeft: insets.left + 12, paddingRight: insets.right + 12 },
      ]}
    >
      {parents.map((parent) => (
        <View key={parent.id} style={styles.parent}>
          <TouchArea accessibilityLabel={`Open ${parent.name}`} onPress={() => onOpenParent(parent)}>
            <KitPhoto kit={parent} size={48} />
          </TouchArea>
          <TickerText
            fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM}
            style={styles.name}
            text={parent.name || '--'}
          />
        </View>
      ))}
      <View style={styles.facts}>
        <Fact title="Born" value={born} />
        <Fact title="Live Kits" value={kitsForButchCount} />
      </View>
      <View style={styles.facts}>
        <Fact title="Bred" value={bred} />
        <Fact title="Litter ID" value={given_id} />
      </View>
    </View>
  );
}

/**
 * The fallback also catches 0 and an empty text, so a litter with 0 live kits shows "--".
 */
function Fact({ title, value }: { title: string; value?: string | number | null }) {
  return (
    <View>
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={2} style={styles.value}>
        {value || '--'}
      </AppText>
    </View>
  );
}

/**
 * Only the parents can shrink. On a screen 360 wide without insets, 24 of padding, 24 of gaps and
 * 176 for the facts leave 136, so each parent goes from 76 to 68.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 96, paddingBottom: 10 },
  // On a small phone the names give way: they scroll when touched. The dates must be readable as they are.
  parent: { flexShrink: 1, alignItems: 'center', gap: 4, width: 76, minWidth: 52 },
  name: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: palette.white },
  facts: { flexGrow: 1, flexBasis: 88, gap: 8 },
  title: { fontSize: 12, lineHeight: 16, color: palette.white },
  value: { fontSize: 14, lineHeight: 18, color: palette.white },
});
