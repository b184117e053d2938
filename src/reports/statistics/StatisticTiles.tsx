import { StyleSheet, View } from 'react-native';

import type { ProfileStatistics } from '#/api/reports/ProfileStatistics';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { StatisticTypes } from '#/core/enums/statistics';

import { StatisticNewCard } from './StatisticNewCard';

type StatisticTilesProps = { statistics: ProfileStatistics; isFromLitter: boolean };

/** The figures of a breeder or a litter at a glance, two in a row. */
export function StatisticTiles({ statistics, isFromLitter }: StatisticTilesProps) {
  const isPeltsMeat = useButcheringAllowed();
  const tile = { statistics, style: styles.tile };
  return (
    <View>
      <View style={styles.row}>
        <StatisticNewCard {...tile} isSmall type={StatisticTypes.SurvivalRate} />
        <StatisticNewCard {...tile} isSmall type={StatisticTypes.Gestation} />
      </View>
      <View style={styles.row}>
        <StatisticNewCard {...tile} type={isFromLitter ? StatisticTypes.Weight : StatisticTypes.Kits} />
        <StatisticNewCard
          {...tile}
          isFromLitter={isFromLitter}
          isSmall={isFromLitter || isPeltsMeat}
          type={StatisticTypes.GrowthRate}
        />
      </View>
      {!isFromLitter && isPeltsMeat && (
        <View style={styles.row}>
          <StatisticNewCard {...tile} isSmall type={StatisticTypes.AgeToBtcher} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, tile: { flex: 1 } });
