import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

import { pairOf, planFacts } from './planFacts';

type PlanCardProps = {
  plan: BreedPlan;
  onBreederPress: (breeder: Breeder) => void;
  onMenuPress: () => void;
};

/** One breeding, with the ways to its doe and its buck. */
export function PlanCard({ plan, onBreederPress, onMenuPress }: PlanCardProps) {
  const { doe, buck } = pairOf(plan);
  const parent = (label: string, breeder: Breeder | undefined) => (
    <TouchArea
      disabled={!breeder}
      role="link"
      style={styles.parent}
      onPress={() => breeder && onBreederPress(breeder)}
    >
      <AppText style={styles.label}>{label}</AppText>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={1} style={styles.name}>
        {breeder?.name ?? '--'}
      </AppText>
      {breeder && <ChevronIcon direction="right" size={12} />}
    </TouchArea>
  );
  return (
    <CardFrame noPadding parentStyle={styles.card}>
      <View style={styles.pair}>
        <View style={styles.parents}>
          {parent('Doe:', doe)}
          {parent('Buck:', buck)}
        </View>
        <MenuButton of={plan.name} color="#727272" onPress={onMenuPress} />
      </View>
      <View style={styles.facts}>
        {planFacts(plan).map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <AppText style={styles.label}>{`${label}:`}</AppText>
            <AppText numberOfLines={2} style={styles.value}>
              {value}
            </AppText>
          </View>
        ))}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginBottom: 15 },
  pair: { flexDirection: 'row' },
  parents: { flex: 1, paddingTop: 4 },
  parent: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: 14 },
  name: { flexShrink: 1, marginRight: 8, fontSize: 17, color: palette.text },
  facts: {
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.line,
  },
  fact: { flexDirection: 'row' },
  label: { width: 92, fontSize: 14, lineHeight: 18, color: palette.muted },
  value: { flex: 1, fontSize: 14, lineHeight: 18, color: palette.text },
});
