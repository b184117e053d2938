import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { CardNew } from '#/ui/cards/CardNew';
import { FigureColumns } from '#/ui/cards/FigureColumns';
import { LabelRows } from '#/ui/cards/LabelRows';
import { MarkedPhoto } from '#/ui/cards/MarkedPhoto';
import { RecordBand } from '#/ui/cards/RecordBand';
import { UnitText } from '#/ui/cards/UnitText';
import { palette } from '#/ui/core/palette';
import { KitBadge } from './KitBadge';
import { KitPhoto } from './KitPhoto';
import { latestOf } from './weighings';

type KitCardProps = {
  kit: Kit;
  /** The list of all kits, or that of a cage. */
  host: 'listing' | 'cage';
  isMarked?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  onMenuPress: () => void;
};

/** A kit in a list that isn't its litter's: who it is and where it comes from, and its figures below. */
export function KitCard({ kit, host, isMarked, onPress, onLongPress, onMenuPress }: KitCardProps) {
  const { name, given_id, cage, color } = kit;
  const title = [name, given_id].filter(Boolean).join(' - ');
  // A foster litter has other parents.
  const parents = kit.original_litter?.parents ?? kit.litter?.parents;
  const parent = (sex: string) => parents?.find((one) => one.sex === sex)?.name || '--';
  const figure = (text?: string | null, unitSize = 16) => (
    <UnitText color={palette.primary} size={16} text={text || null} unitSize={unitSize} />
  );
  return (
    <View style={styles.place}>
      <CardNew
        accessibilityLabel={`Kit ${title}`}
        noPadding
        parentStyle={styles.card}
        selectedStyle={isMarked && styles.marked}
        onLongPress={onLongPress}
        onPress={onPress}
      >
        <RecordBand
          photo={
            <MarkedPhoto isMarked={isMarked}>
              <KitPhoto kit={kit} />
            </MarkedPhoto>
          }
          title={title}
          onMenuPress={onMenuPress}
        >
          <LabelRows color={palette.white} rows={[[['Buck', parent('buck')]], [['Doe', parent('doe')]]]} />
        </RecordBand>
        <FigureColumns
          figures={[
            { caption: 'CAGE', value: figure(cage) },
            { caption: 'COLOR', value: figure(color) },
            { caption: 'WEIGHT', value: figure(latestOf(kit, kit.weight_slug_array), 12) },
          ]}
        />
      </CardNew>
      <KitBadge host={host} kit={kit} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The badge at the corner stands within the row, or Android wouldn't feel it touched.
  place: { paddingTop: 10 },
  card: { marginBottom: 8 },
  marked: { borderWidth: 4, borderColor: palette.accent },
});
