import type { StatisticsSummary } from '#/api/reports/reports';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { KitsBornIcon } from '#/images/dashboard/SummaryIcons';
import { BreedersIcon, LittersIcon } from '#/images/tabs/TabIcons';
import { palette } from '#/ui/core/palette';

import { SummaryCard } from './SummaryCard';

type HerdCardsProps = {
  figures: StatisticsSummary;
  /** Opens what a card is about. */
  onOpen?: (route: 'Breeders' | 'Litters' | 'ReportsNew') => void;
};

/** Breeders, litters and kits in figures. */
export function HerdCards({ figures, onOpen }: HerdCardsProps) {
  const isButcheringAllowed = useButcheringAllowed();
  return (
    <>
      <SummaryCard
        color={palette.buckBright}
        Icon={BreedersIcon}
        lines={[
          [figures.doeBreedersTotal, 'Does'],
          [figures.buckBreedersTotal, 'Bucks'],
          [figures.activeBreedersTotal, 'Total'],
        ]}
        title="Active Breeders"
        onPress={onOpen && (() => onOpen('Breeders'))}
      />
      <SummaryCard
        color={palette.doeBright}
        figure={figures.activeLitters}
        Icon={LittersIcon}
        lines={[[figures.activeKits, 'kits']]}
        title="Active Litters"
        onPress={onOpen && (() => onOpen('Litters'))}
      />
      <SummaryCard
        color={palette.warning}
        Icon={KitsBornIcon}
        lines={[
          [figures.soldKits, 'Sold'],
          ...(isButcheringAllowed ? [[figures.butcheredKitsTotal, 'Butchered'] as const] : []),
          [figures.diedKitsTotal, 'Died/Culled'],
        ]}
        title={`${figures.kitsTotal ?? ''} Kits Born`}
        onPress={onOpen && (() => onOpen('ReportsNew'))}
      />
    </>
  );
}
