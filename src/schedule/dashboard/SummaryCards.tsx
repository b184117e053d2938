import { StyleSheet, View } from 'react-native';

import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { FinancesIcon, KitsBornIcon } from '#/images/dashboard/SummaryIcons';
import { BreedersIcon, LittersIcon } from '#/images/tabs/TabIcons';
import { useAppSelector } from '#/state/store';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import { SummaryCard } from './SummaryCard';
import type { RabbitryFigures } from './useRabbitryFigures';

type SummaryCardsProps = { navigation: AppNavigation; figures: RabbitryFigures };

/** The rabbitry in figures, as far as the user may see them. */
export function SummaryCards({ navigation, figures }: SummaryCardsProps) {
  const { reportView, financeView } = useAppSelector((state) => state.hideView);
  const isButcheringAllowed = useButcheringAllowed();
  const { herd, finances } = figures;
  const currency = GetGlobalCurrency();
  const money = (amount: typeof finances.debits) => `${currency} ${amount ?? ''}`;

  return (
    <View style={styles.cards}>
      {reportView && (
        <>
          <SummaryCard
            color={ThemeConstants.NEW_BUCK_COLOR}
            Icon={BreedersIcon}
            lines={[
              [herd.doeBreedersTotal, 'Does'],
              [herd.buckBreedersTotal, 'Bucks'],
              [herd.activeBreedersTotal, 'Total'],
            ]}
            title="Active Breeders"
            onPress={() => navigation.navigate('Breeders')}
          />
          <SummaryCard
            color={ThemeConstants.NEW_DOE_COLOR}
            figure={herd.activeLitters}
            Icon={LittersIcon}
            lines={[[herd.activeKits, 'kits']]}
            title="Active Litters"
            onPress={() => navigation.navigate('Litters')}
          />
          <SummaryCard
            color={ThemeConstants.WEIGHT_COLOR}
            Icon={KitsBornIcon}
            lines={[
              [herd.soldKits, 'Sold'],
              ...(isButcheringAllowed ? [[herd.butcheredKitsTotal, 'Butchered'] as const] : []),
              [herd.diedKitsTotal, 'Died/Culled'],
            ]}
            title={`${herd.kitsTotal ?? ''} Kits Born`}
            onPress={() => navigation.navigate('ReportsNew')}
          />
        </>
      )}
      {financeView && (
        <SummaryCard
          color={ThemeConstants.PRIMARY_GREEN}
          Icon={FinancesIcon}
          lines={[
            [money(finances.debits), 'Income'],
            [money(finances.credits), 'Expenses'],
          ]}
          title="Finances"
          onPress={() => navigation.navigate('Ledgers')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
