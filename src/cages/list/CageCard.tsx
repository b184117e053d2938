/*
 * Draws one cage as a card with two touch areas. The upper band follows `onPress`, which the list
 * supplies only while marking, and the lower facts area opens the cage at any time. A long press
 * does the same on both halves, so marking can start anywhere on the card. Missing facts are shown
 * as dashes.
 */
import { StyleSheet, View } from 'react-native';

import type { Cage } from '#/api/cages/Cage';
import { defaultPicture } from '#/api/images/defaultPicture';
import { GetWeightWithUnit } from '#/core/weights/weightText';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { TouchArea } from '#/ui/core/TouchArea';
import { palette } from '#/ui/core/palette';
import { CardNew } from '#/ui/cards/CardNew';
import { LabelRows } from '#/ui/cards/LabelRows';
import { MarkedPhoto } from '#/ui/cards/MarkedPhoto';
import { RecordBand } from '#/ui/cards/RecordBand';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

type CageCardProps = {
  cage: Cage;
  /**
   * Changes both the photo and the border of the card.
   */
  isMarked: boolean;
  /** The upper half is pressed; the lower one always opens the cage. */
  onPress?: () => void;
  /**
   * Passed to both touch areas, because the inner one takes the touches on the lower half.
   */
  onLongPress: () => void;
  onOpen: () => void;
  onMenuPress: () => void;
};

/** A cage in the list: its name above, what sits in it below. */
export function CageCard({ cage, isMarked, onPress, onLongPress, onOpen, onMenuPress }: CageCardProps) {
  // An `average_age` of 0 is shown as '--' just like a missing one, whereas the kit count is
  // passed on as it is.
  const { name, all_kits_count, combined_weight, average_age } = cage;
  return (
    <CardNew
      accessibilityLabel={`Cage ${name}`}
      noPadding
      parentStyle={styles.card}
      selectedStyle={isMarked && styles.marked}
      onLongPress={onLongPress}
      onPress={onPress}
    >
      <RecordBand
        photo={
          <MarkedPhoto isMarked={isMarked}>
            <AnimalPhoto image={{ path: defaultPicture }} size={44} />
          </MarkedPhoto>
        }
        title={`Cage # ${name}`}
        onMenuPress={onMenuPress}
      />
      <TouchArea
        accessibilityLabel={`Kits of cage ${name}`}
        style={styles.facts}
        onLongPress={onLongPress}
        onPress={onOpen}
      >
        <View style={styles.labels}>
          <LabelRows
            rows={[
              [['Kits', all_kits_count]],
              [['Combined Weight', weightOf(combined_weight)]],
              [['Average Age', average_age || '--']],
            ]}
          />
        </View>
        <ChevronIcon direction="right" />
      </TouchArea>
    </CardNew>
  );
}

/** The server sends a text or a bare number, which needs its unit. */
function weightOf(weight: Cage['combined_weight']): string {
  // Text that isn't a plain number already has its unit: '3 lbs' gives NaN here and is returned
  // unchanged. Null, '' and the number 0 become '--', but the text '0' is truthy and stays '0'.
  if (!Number(weight)) return String(weight || '--');
  // Only a number other than zero gets here, be it 12 or the text '12'.
  return GetWeightWithUnit(weight);
}

const styles = StyleSheet.create({
  card: { marginBottom: 14 },
  marked: { borderWidth: 4, borderColor: palette.accent },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  labels: { flex: 1 },
});
