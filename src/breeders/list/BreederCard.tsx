import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { sexColor } from '#/breeders/sexColor';
import { CardNew } from '#/ui/cards/CardNew';
import { FigureColumns } from '#/ui/cards/FigureColumns';
import { LabelRows } from '#/ui/cards/LabelRows';
import { MarkedPhoto } from '#/ui/cards/MarkedPhoto';
import { RecordBand } from '#/ui/cards/RecordBand';
import { UnitText } from '#/ui/cards/UnitText';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { BreederBadge } from './BreederBadge';

type BreederCardProps = {
  breeder: Breeder;
  isMarked?: boolean;
  /** What can be done with a breeder that isn't part of the herd yet. */
  top?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  onMenuPress?: () => void;
};

/** A breeder in a list: who it is on the colour of its sex, and its figures below. */
export function BreederCard({ breeder, isMarked, top, onPress, onLongPress, onMenuPress }: BreederCardProps) {
  const { name, tattoo, cage, breed, color, litters_count, kits, age, weight_slug } = breeder;
  const ground = sexColor(breeder);
  const isOffered = Boolean(top);
  const figure = (text?: string | number | null) => (
    <UnitText color={ground} size={19} text={text ? String(text) : null} unitSize={isOffered ? 14 : 13} />
  );
  return (
    <View style={styles.place}>
      <CardNew
        accessibilityLabel={`Breeder ${name || tattoo || ''}`.trim()}
        noPadding
        parentStyle={styles.card}
        selectedStyle={isMarked && styles.marked}
        onLongPress={onLongPress}
        onPress={onPress}
      >
        {isOffered && <View style={{ backgroundColor: ground }}>{top}</View>}
        <RecordBand
          beside={
            isOffered &&
            Boolean(breeder.pregnant) && (
              <AppIcon
                accessibilityLabel="Pregnant"
                color={palette.white}
                name="heartbeat"
                size={20}
                style={styles.heartbeat}
              />
            )
          }
          color={ground}
          photo={
            <MarkedPhoto isMarked={isMarked}>
              <View style={styles.photo}>
                <AnimalPhoto image={breeder.image} size={64} />
              </View>
            </MarkedPhoto>
          }
          title={name}
          onMenuPress={onMenuPress}
        >
          <LabelRows
            color={palette.white}
            rows={[
              [
                ['ID', tattoo || '--'],
                ['Cage', cage || '--'],
              ],
              [['Breed', breed || '--'], !isOffered && Boolean(color) && ['Color', color ?? '']],
            ]}
          />
        </RecordBand>
        <FigureColumns
          figures={[
            { caption: 'LITTERS', value: figure(litters_count) },
            { caption: 'KITS', value: figure(kits) },
            { caption: 'AGE', value: figure(age), share: 1.3 },
            { caption: 'WEIGHT', value: figure(weight_slug), share: 1.7 },
          ]}
        />
      </CardNew>
      <BreederBadge breeder={breeder} isOffered={isOffered} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The badge at the corner stands within the row, or Android wouldn't feel it touched.
  place: { paddingTop: 10 },
  card: { marginBottom: 8 },
  marked: { borderWidth: 3, borderColor: palette.accent },
  photo: { padding: 2, borderRadius: 34, backgroundColor: palette.white },
  heartbeat: { marginRight: 14 },
});
