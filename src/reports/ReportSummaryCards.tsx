/*
 * Lays out the summary of a range of days as wrapping cards: the herd's figures, the finances and
 * the survival of kits. The figures come from the `statistics` passed in; only the count of live
 * kits is worked out, from the total and the died kits.
 */
import { StyleSheet, View } from 'react-native';

import type { StatisticsSummary } from '#/api/reports/reports';
import { ReportTypes } from '#/core/enums/statistics';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { FinancesIcon } from '#/images/dashboard/SummaryIcons';
import { HerdCards } from '#/schedule/dashboard/HerdCards';
import { SummaryCard } from '#/schedule/dashboard/SummaryCard';
import { palette } from '#/ui/core/palette';

import { Icon } from './Icon';
import { liveKits } from './liveKits';

/** The rabbitry of a range of days, in figures. */
export function ReportSummaryCards({ statistics }: { statistics: StatisticsSummary }) {
  const { kitsTotal, diedKitsTotal } = statistics;
  const currency = GetGlobalCurrency();
  // A missing sum leaves the currency sign alone, while a sum of 0 still shows as 0.
  return (
    <View style={styles.cards}>
      <HerdCards figures={statistics} />
      <SummaryCard
        color={palette.primary}
        Icon={FinancesIcon}
        lines={[
          [`${currency}${statistics.debits ?? ''}`, 'Income'],
          [`${currency}${statistics.credits ?? ''}`, 'Expenses'],
        ]}
        title="Monthly Finances"
      />
      <SummaryCard
        color={palette.danger}
        Icon={SurvivalIcon}
        lines={[
          [statistics.survivalRate, '%'],
          [liveKits(kitsTotal, diedKitsTotal), 'Live Kits'],
          [diedKitsTotal, 'Died Kits'],
        ]}
        title="Survival Rate"
      />
    </View>
  );
}

/**
 * Adapts `Icon` to the `color` and `size` props. It stays outside the component so that each
 * render passes the same component type and React keeps the mounted icon.
 */
const SurvivalIcon = ({ color, size }: { color: string; size: number }) => (
  <Icon fill={color} height={size} type={ReportTypes.SurvivalRates} width={size} />
);

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
