/*
 * Lays out the herd cards and the finance card in a wrapping row. The store's view flags decide
 * which of them are drawn, the figures come from the parent, and a press leads on through
 * navigation.
 */
import { StyleSheet, View } from 'react-native';

import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { FinancesIcon } from '#/images/dashboard/SummaryIcons';
import { useAppSelector } from '#/state/store';
import { palette } from '#/ui/core/palette';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import { HerdCards } from './HerdCards';
import { SummaryCard } from './SummaryCard';
import type { RabbitryFigures } from './useRabbitryFigures';

type SummaryCardsProps = { navigation: AppNavigation; figures: RabbitryFigures };

/** The rabbitry in figures, as far as the user may see them. */
export function SummaryCards({ navigation, figures }: SummaryCardsProps) {
  const { reportView, financeView } = useAppSelector((state) => state.hideView);
  // The finances are an empty object until the server has answered, while the herd may already
  // hold stored figures.
  const { herd, finances } = figures;
  const currency = GetGlobalCurrency();
  // An unknown amount leaves only the currency and a space, so the line keeps its place: with "$",
  // 25.00 gives "$ 25.00" and undefined gives "$ ".
  const money = (amount: typeof finances.debits) => `${currency} ${amount ?? ''}`;

  return (
    <View style={styles.cards}>
      {reportView && <HerdCards figures={herd} onOpen={navigation.navigate} />}
      {financeView && (
        <SummaryCard
          color={palette.primary}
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
