import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { LitterBadge } from '#/litters/status/LitterBadge';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardNew } from '#/ui/cards/CardNew';
import { FigureColumns } from '#/ui/cards/FigureColumns';
import { MarkedPhoto } from '#/ui/cards/MarkedPhoto';
import { UnitText } from '#/ui/cards/UnitText';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { Images } from '#/ui/tables/Images';

type LitterCardProps = {
  litter: Litter;
  isMarked: boolean;
  onPress: () => void;
  onLongPress: () => void;
  onMenuPress: () => void;
};

/** A litter in a list: its parents above, its figures below. */
export function LitterCard({ litter, isMarked, onPress, onLongPress, onMenuPress }: LitterCardProps) {
  const { given_id, parents = [], kits_live, total_weight_slug, average_weight_slug, age } = litter;
  const buck = parents.find(({ sex }) => sex === 'buck');
  const doe = parents.find(({ sex }) => sex === 'doe');
  const figure = (text?: string | null) => (
    <UnitText color={palette.primary} size={18} text={text?.toUpperCase()} unitSize={11} />
  );
  return (
    <View style={styles.place}>
      <CardNew
        accessibilityLabel={`Litter ${given_id || ''}`.trim()}
        noPadding
        parentStyle={styles.card}
        selectedStyle={isMarked && styles.marked}
        onLongPress={onLongPress}
        onPress={onPress}
      >
        <View style={styles.band}>
          <MarkedPhoto isMarked={isMarked}>
            <View style={styles.photos}>
              <AnimalPhoto image={photoOf(buck)} size={50} style={styles.photo} />
              <AnimalPhoto image={photoOf(doe)} size={50} style={[styles.photo, styles.second]} />
            </View>
          </MarkedPhoto>
          <View style={styles.facts}>
            <Name text={buck?.name} />
            <Name text={doe?.name} />
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={2} style={styles.number}>
              {`Litter: ${given_id || '--'}`}
            </AppText>
          </View>
          <MenuButton
            of={`litter ${given_id}`}
            color={palette.white}

            onPress={onMenuPress}
          />
        </View>
        <FigureColumns
          figures={[
            { caption: 'KITS', value: figure(kits_live ? String(kits_live) : null) },
            { caption: 'TOTAL', value: figure(total_weight_slug), share: 2.2 },
            { caption: 'AVERAGE', value: figure(average_weight_slug), share: 2 },
            { caption: 'AGE', value: figure(age), share: 1.4 },
          ]}
        />
      </CardNew>
      <LitterBadge host="list" litter={litter} />
    </View>
  );
}

const photoOf = (parent?: Breeder) => ({ path: parent?.image?.path || Images.defaultKit });

const Name = ({ text }: { text?: string }) => (
  <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.name}>
    {text || '--'}
  </AppText>
);

const styles = StyleSheet.create({
  // The badge at the corner stands within the row, or Android wouldn't feel it touched.
  place: { paddingTop: 10 },
  card: { marginBottom: 8 },
  marked: { borderWidth: 3, borderColor: palette.accent },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 14,
    backgroundColor: palette.primary,
  },
  photos: { flexDirection: 'row' },
  photo: { borderWidth: 2, borderColor: palette.white },
  second: { marginLeft: -16 },
  facts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 21, color: palette.white },
  number: { fontSize: 14, lineHeight: 20, color: palette.white },
});
