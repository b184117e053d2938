/*
 * Presents one farm as a card of facts, and marks the active one with a tick, a border and a
 * different accessibility label. It holds no state; the owner decides which farm is active.
 */
import { StyleSheet } from 'react-native';

import type { Farm } from '#/api/farms/Farm';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { FactCard } from '#/ui/cards/FactCard';
import { palette } from '#/ui/core/palette';

type FarmCardProps = { farm: Farm; isActive: boolean; onPress: () => void; onMenuPress: () => void };

export function FarmCard({ farm, isActive, onPress, onMenuPress }: FarmCardProps) {
  // A farm without a breeder count shows 0. The active card still passes on its press, so the
  // owner must handle a tap on it.
  return (
    <FactCard
      accessibilityLabel={isActive ? `${farm.name}, the active farm` : `Switch to ${farm.name}`}
      facts={[
        ['Date Added :', farm.date_added],
        ['Location :', farm.location],
        ['Description :', farm.notes],
      ]}
      notes={[`Breeders Count :${farm.breeders_count ?? 0}`]}
      badge={isActive && <CheckCircle checked size={24} />}
      selectedStyle={isActive && styles.active}
      title={farm.name}
      onMenuPress={onMenuPress}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  active: { borderWidth: 3, borderColor: palette.primary },
});
