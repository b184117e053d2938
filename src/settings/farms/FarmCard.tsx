import { StyleSheet, View } from 'react-native';

import type { Farm } from '#/api/farms/Farm';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { CardFrame } from '#/ui/lists/CardFrame';
import { FactRows } from '#/ui/lists/FactRows';

type FarmCardProps = { farm: Farm; isActive: boolean; onPress: () => void; onMenuPress: () => void };

export function FarmCard({ farm, isActive, onPress, onMenuPress }: FarmCardProps) {
  return (
    <CardFrame
      accessibilityLabel={isActive ? `${farm.name}, the active farm` : `Switch to ${farm.name}`}
      panelStyle={isActive && styles.active}
      parentStyle={styles.space}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.head}>
        <View style={styles.names}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.name}>
            {farm.name || '--'}
          </AppText>
          <AppText style={styles.label}>{`Breeders Count :${farm.breeders_count ?? 0}`}</AppText>
        </View>
        <TouchArea accessibilityLabel={`Menu of ${farm.name}`} style={styles.menu} onPress={onMenuPress}>
          <MenuDotsIcon color={ThemeConstants.SECONDARY_FONT_COLOR_NEW} />
        </TouchArea>
      </View>
      <View style={styles.divider} />
      <View>
        <FactRows
          facts={[
            ['Date Added :', farm.date_added],
            ['Location :', farm.location],
            ['Description :', farm.notes],
          ]}
        />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  space: { marginHorizontal: 12, marginTop: 14 },
  active: { borderWidth: 3, borderColor: ThemeConstants.PRIMARY_GREEN },
  card: { gap: 8, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 18, lineHeight: 24, color: ThemeConstants.PRIMARY_FONT_COLOR },
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  divider: { height: 1, backgroundColor: ThemeConstants.DIVIDER_COLOR },
  label: { fontSize: 14, lineHeight: 20, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
});
