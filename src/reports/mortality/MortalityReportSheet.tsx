import { useState } from 'react';

import { AppEventBus, EventSubscription } from '#/core/events';
import { ReportTypes } from '#/core/enums/statistics';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

import { DeathSection } from './DeathSection';
import { InactiveSection } from './InactiveSection';
import { breederColumns, inactiveColumns, kitColumns } from './mortalityColumns';
import type { Mortality } from './useMortality';

export type MortalitySection =
  typeof ReportTypes.BreederMortality | typeof ReportTypes.KitMortality | typeof ReportTypes.InactiveBreeders;

type MortalityReportSheetProps = {
  navigation: AppNavigation;
  mortality: Mortality;
  /** The table to show; null while the sheet is closed. */
  section: MortalitySection | null;
  onClose: () => void;
};

const reloadBreeders = () => AppEventBus.publish(EventSubscription.LitterEvents, { type: 'Active' });

/** The breeders or kits that died, or the breeders without activity. Names lead to the profiles. */
export function MortalityReportSheet({ navigation, mortality, section, onClose }: MortalityReportSheetProps) {
  // The table stays while the sheet leaves the screen.
  const [shown, setShown] = useState(section);
  if (section && section !== shown) setShown(section);
  const { lists, isLoading, filters, filter } = mortality;

  const links = {
    openBreeder({ id, name }: { id: number; name: string }) {
      onClose();
      navigation.navigate('BreederProfileR', { id, breederName: name, afterSave: reloadBreeders });
    },
    openLitter({ id }: { id: number }) {
      onClose();
      navigation.navigate('LitterProfile', { litterId: id, loadLitters: reloadBreeders });
    },
  };

  return (
    <BottomSheet
      animation="fade"
      height={0.9}
      right={{ text: 'Close', icon: 'times', onPress: onClose }}
      title={shown ?? undefined}
      visible={section !== null}
      onClose={onClose}
    >
      {shown === ReportTypes.BreederMortality && (
        <DeathSection
          columns={breederColumns(links)}
          filter={filters.breeders}
          isLoading={isLoading}
          rows={lists.breeders}
          onFilter={(breeders) => filter({ breeders })}
        />
      )}
      {shown === ReportTypes.KitMortality && (
        <DeathSection
          columns={kitColumns(links)}
          filter={filters.kits}
          isLoading={isLoading}
          rows={lists.kits}
          onFilter={(kits) => filter({ kits })}
        />
      )}
      {shown === ReportTypes.InactiveBreeders && (
        <InactiveSection
          columns={inactiveColumns(links)}
          days={filters.days}
          isLoading={isLoading}
          rows={lists.inactive}
          onDaysChange={(days) => filter({ days })}
        />
      )}
    </BottomSheet>
  );
}
