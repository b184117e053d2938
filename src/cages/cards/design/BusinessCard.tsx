import { StyleSheet, View } from 'react-native';

import { CageCardOrientations, FontSizes } from '#/core/enums/cageCards';
import { Images } from '#/ui/tables/Images';
import { CardHead } from './CardHead';
import type { CardLayoutProps } from './CardLayout';
import { SampleCode } from './SampleCode';
import { SlotRows } from './SlotRows';

export function BusinessCard({ template: { type, orientation, hole }, slot }: CardLayoutProps) {
  const isOfBreeder = type === 'breeder';
  const isVertical = orientation === CageCardOrientations.Vertical;
  const isPaired = isOfBreeder || !isVertical;
  const first = slot(1, { fontSize: FontSizes.Small, textCenter: true });
  const second = slot(2, { fontSize: isOfBreeder ? FontSizes.Large : FontSizes.Medium, textCenter: true });
  return (
    <View style={!isVertical && styles.lying}>
      <View style={[styles.head, !isVertical && styles.side]}>
        <CardHead picture={hole === '1' ? Images.businessHole : Images.BusinessNoHole} />
        <SampleCode />
      </View>
      <View style={!isVertical && styles.fields}>
        <View style={isPaired && styles.pair}>
          <View style={isPaired && styles.half}>{first}</View>
          <View style={isPaired && styles.half}>{second}</View>
        </View>
        {isVertical && (
          <View style={isOfBreeder && styles.third}>
            {slot(3, { fontSize: FontSizes.Large, textCenter: true })}
          </View>
        )}
        <SlotRows columns={1} from={4} slot={slot} to={isOfBreeder ? 13 : 10} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lying: { flexDirection: 'row', gap: 20 },
  head: { alignItems: 'center', gap: 12, marginBottom: 8 },
  side: { width: '35%' },
  fields: { flex: 1 },
  pair: { flexDirection: 'row', gap: '10%' },
  half: { flex: 1 },
  third: { alignSelf: 'center', width: '65%' },
});
