/*
 * Shows a line chart of either the kits' weights or the breeder's own, with tabs for the period
 * and two switches for the weights. The view comes from the caller, and presses only report a new
 * one. What is on screen can differ from what the view names, because kits without weights in the
 * period give way to the breeder until the user asks for them.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductionAnswer, ProfileDetailAnswer } from '#/api/reports/ProfileStatistics';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { ReportLineChartNew } from '#/reports/charts/ReportLineChartNew';
import { PeriodTabs } from '#/reports/production/PeriodTabs';
import { ChartPanel } from './ChartPanel';
import type { ProductionView } from './ProductionView';
import { hasKitWeights, kitProduction, ownProduction } from './profileProduction';

type BreederProductionProps = {
  detail: ProfileDetailAnswer;
  production: ProductionAnswer<false>;
  /**
   * Counts only while the kits are shown; with the breeder's own weights isState is true either
   * way.
   */
  hasLitters: boolean;
  view: ProductionView;
  onViewChange: (view: ProductionView) => void;
};

const titles = { kits: 'Kit Weight Performance', own: 'Breeder Weight Performance' } as const;

/** How a breeder's kits put on weight, or the breeder itself. */
export function BreederProduction(props: BreederProductionProps) {
  const { detail, production, hasLitters, view, onViewChange } = props;
  const { period } = view;
  // Take a view of kits: with kit weights in the period it shows them, without any it shows the
  // breeder, and with isAsked set it shows the kits in both cases.
  const showsKits = view.weights === 'kits' && (view.isAsked || hasKitWeights(detail, period));
  // The weights on screen, not those in the view. They mark the chosen switch, and a period tab
  // hands them on without isAsked, so the next period is judged afresh if they are the kits'.
  const weights = showsKits ? 'kits' : 'own';
  const data = useMemo(
    () => (showsKits ? kitProduction(detail, production, period) : ownProduction(detail, period)),
    [showsKits, detail, production, period],
  );
  return (
    <ChartPanel
      beside={<PeriodTabs period={period} onChange={(next) => onViewChange({ period: next, weights })} />}
      title="Production"
    >
      <View role="radiogroup" style={styles.switches}>
        {(['kits', 'own'] as const).map((choice) => (
          <TouchArea
            key={choice}
            aria-checked={choice === weights}
            role="radio"
            style={styles.switch}
            onPress={() => onViewChange({ period, weights: choice, isAsked: true })}
          >
            <AppText
              fontType={
                choice === weights ? ThemeConstants.SF_PRO_DISPLAY_BOLD : ThemeConstants.SF_PRO_DISPLAY
              }
              style={[styles.text, choice === weights && styles.chosen]}
            >
              {titles[choice]}
            </AppText>
          </TouchArea>
        ))}
      </View>
      <ReportLineChartNew data={data} isState={!showsKits || !hasLitters} />
    </ChartPanel>
  );
}

const styles = StyleSheet.create({
  switches: { flexDirection: 'row', gap: 8 },
  switch: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  text: { fontSize: 13, lineHeight: 17, color: palette.black, textAlign: 'center' },
  chosen: { color: palette.accent },
});
