/*
 * Shows one record in the list of cards to print, as a checkbox row. A breeder fills it with a
 * single large entry, a litter with its ID and a smaller entry for each known parent. Both use
 * Animal for photo and name; whether the row is marked is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { CheckRow } from './CheckRow';
import type { CardRecord } from './useCardRecords';

type RecordRowProps = { record: CardRecord; isMarked: boolean; onPress: () => void };

/** A breeder with its ID, or a litter with its parents. */
export function RecordRow({ record: { breeder, litter }, isMarked, onPress }: RecordRowProps) {
  // Each parent comes as a list, of which only the first entry counts. A missing or empty list
  // gives undefined, which is skipped when drawing, so a litter with only a father shows one
  // photo. A breeder's row has no parents to draw.
  const parents = litter ? [litter.father?.[0], litter.mother?.[0]] : [];
  return (
    <CheckRow isChecked={isMarked} role="checkbox" onPress={onPress}>
      {breeder && <Animal animal={breeder} label={`ID: ${breeder.tattoo || '--'}`} size={44} />}
      {litter && <AppText style={styles.label}>{`Litter: ${litter.given_id || '--'}`}</AppText>}
      {parents.map((parent, index) => parent && <Animal key={index} animal={parent} size={30} />)}
    </CheckRow>
  );
}

/**
 * Only the name and image are asked for, so a litter's parents fit as well as a full breeder.
 * Without a label the second line is left out, as for parents.
 */
type AnimalProps = { animal: Pick<Breeder, 'name' | 'image'>; label?: string; size: number };

const Animal = ({ animal: { name, image }, label, size }: AnimalProps) => (
  <View style={styles.animal}>
    <AnimalPhoto image={image} size={size} />
    <View style={styles.texts}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      {label !== undefined && <AppText style={styles.label}>{label}</AppText>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  animal: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, color: palette.text },
  label: { fontSize: 14, color: palette.muted },
});
