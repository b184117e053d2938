/*
 * Draws one kit of a litter as a card with its photo, name, a few facts, a menu button and badges
 * for what has become of it. The weight, the status word and the marks are derived in
 * `litterKitFacts`; this code decides which of them appear and how they are combined.
 */
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitPhoto } from '#/kits/KitPhoto';
import { kitName } from '#/kits/kitName';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CardNew } from '#/ui/cards/CardNew';
import { StatusBadge } from '#/ui/cards/StatusBadge';
import { marksOf, statusOf, weightOf } from './litterKitFacts';

type LitterKitCardProps = {
  kit: Kit;
  /** Born in the litter, it lives in another one. */
  isAway: boolean;
  /**
   * When false, the word for butchering is held back from the status, except on a kit that is
   * away.
   */
  isButcheringAllowed: boolean;
  onMenuPress: () => void;
};

/** A kit among its siblings. */
export function LitterKitCard({ kit, isAway, isButcheringAllowed, onMenuPress }: LitterKitCardProps) {
  const { name, given_id, color, butcher_weight_slug } = kit;
  const weight = weightOf(kit);
  const status = statusOf(kit, isAway || isButcheringAllowed);
  // The icon name serves as the key, so no two marks may share an icon. The same key is used again
  // below when a mark is wrapped in a status badge.
  const marks = marksOf(kit, isAway).map(({ icon, color: ground }) => (
    <IconBadge key={icon} color={ground} icon={icon} iconSize={14} size={28} />
  ));
  // Empty entries are dropped so that they leave no blank lines. The butcher weight needs a known
  // weight and a kit that isn't away: a kit without a colour, weighing "3.00 KG" and away, gets
  // the single line "Weight: 3.00 KG".
  const facts = [
    color ?? '',
    weight ? `Weight: ${weight}` : '',
    weight && butcher_weight_slug && !isAway ? `Butcher Weight: ${butcher_weight_slug}` : '',
  ].filter(Boolean);
  // The status word appears only together with a mark, as the label of its badge. A kit with no
  // marks shows neither, and a mark without a status is drawn bare.
  return (
    <CardNew
      accessibilityLabel={`Kit ${kitName(kit)}`}
      noPadding
      parentStyle={[styles.card, isAway && styles.away]}
      style={styles.content}
    >
      <KitPhoto kit={kit} size={55} />
      <View style={styles.facts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={2} style={styles.title}>
          {name ? `${name} : ${given_id ?? ''}` : given_id}
        </AppText>
        {facts.map((fact) => (
          <AppText key={fact} style={styles.fact}>
            {fact}
          </AppText>
        ))}
      </View>
      <View style={styles.end}>
        <MenuButton of={kitName(kit)} onPress={onMenuPress} />
        <View style={styles.marks}>
          {marks.map((mark) =>
            status ? (
              <StatusBadge key={mark.key} isTight icon={mark} label={status} style={styles.mark} />
            ) : (
              mark
            ),
          )}
        </View>
      </View>
    </CardNew>
  );
}

/**
 * The negative margin of `end` cancels the card's top padding of 10, so the menu button sits at
 * the upper edge while the marks keep to the bottom.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10 },
  away: { opacity: 0.75 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingLeft: 12, paddingVertical: 10 },
  facts: { flex: 1, gap: 3 },
  title: { fontSize: 16, lineHeight: 20, color: palette.text },
  fact: { fontSize: 14, lineHeight: 18, color: palette.softText },
  end: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: -10 },
  marks: { flexDirection: 'row', gap: 8, paddingRight: 10 },
  // In line, not at a corner.
  mark: { position: 'relative', top: 0 },
});
