/*
 * Lays out an index card in one of two ways, depending on the orientation of its template. The
 * slot function draws each numbered place, so this code only settles which places appear and in
 * what order. Upright, places 1 to 3 form the head and the body starts at 4. Lying, LyingCard
 * draws 1 and 2 itself, so place 3 doesn't appear.
 */
import { StyleSheet, View } from 'react-native';

import { CageCardOrientations, FontSizes } from '#/core/enums/cageCards';
import { Images } from '#/ui/tables/Images';
import { CardHead } from './CardHead';
import type { CardLayoutProps } from './CardLayout';
import { LyingCard } from './LyingCard';
import { SampleCode } from './SampleCode';
import { SlotRows } from './SlotRows';

export function IndexCard({ template: { type, orientation, hole }, slot, table }: CardLayoutProps) {
  const isOfBreeder = type === 'breeder';
  // No table is drawn on this branch, so a litter's body runs on to place 13 instead of stopping
  // at 9.
  if (orientation !== CageCardOrientations.Vertical) {
    return (
      <LyingCard slot={slot}>
        <SlotRows columns={2} from={4} slot={slot} to={isOfBreeder ? 15 : 13} />
      </LyingCard>
    );
  }
  return (
    <>
      <CardHead picture={hole === '1' ? Images.IndexHole : Images.IndexNoHole} />
      <View style={styles.head}>
        <View style={styles.names}>
          {slot(1, { fontSize: FontSizes.Small })}
          {slot(2, { fontSize: FontSizes.Medium })}
          {slot(3, { fontSize: FontSizes.Large })}
        </View>
        <SampleCode />
      </View>
      <SlotRows columns={2} from={4} slot={slot} to={isOfBreeder ? 15 : 9} />
      {!isOfBreeder && table}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 20, marginVertical: 8 },
  names: { flex: 1 },
});
