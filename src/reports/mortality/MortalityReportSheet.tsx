/*
 * Shows one of three tables in a bottom sheet, as section decides. The rows and filters come from
 * the one mortality object that the caller hands in; each table gets its own part of them, while
 * the loading flag and reload are shared by all three. A changed filter goes back to that object,
 * and a press on a linked cell closes the sheet and opens a profile.
 */
import { ReportTypes } from '#/core/enums/statistics';
import { showActiveLitters } from '#/core/showActiveLitters';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

import { DeathSection } from './DeathSection';
import { InactiveSection } from './InactiveSection';
import { breederColumns, inactiveColumns, kitColumns } from './mortalityColumns';
import type { Mortality } from './useMortality';

/**
 * Each of these types needs its own branch in the sheet below; one without a branch would open an
 * empty sheet.
 */
export type MortalitySection =
  typeof ReportTypes.BreederMortality | typeof ReportTypes.KitMortality | typeof ReportTypes.InactiveBreeders;

type MortalityReportSheetProps = {
  navigation: AppNavigation;
  mortality: Mortality;
  /** The table to show; null while the sheet is closed. */
  section: MortalitySection | null;
  /**
   * The sheet doesn't hide itself: the caller must answer by setting section to null.
   */
  onClose: () => void;
};

/** The breeders or kits that died, or the breeders without activity. Names lead to the profiles. */
export function MortalityReportSheet({ navigation, mortality, section, onClose }: MortalityReportSheetProps) {
  const { lists, isLoading, reload, filters, filter } = mortality;

  const links = {
    openBreeder({ id, name }: { id: number; name: string }) {
      // Closing comes before navigating, so that the sheet isn't left open over the profile.
      onClose();
      navigation.navigate('BreederProfileR', { id, breederName: name, afterSave: showActiveLitters });
    },
    // The id is enough here, whereas a breeder's name goes along to its profile.
    openLitter({ id }: { id: number }) {
      onClose();
      navigation.navigate('LitterProfile', { litterId: id, loadLitters: showActiveLitters });
    },
  };

  // While section is null no branch matches, so no table is mounted and the sheet has no title.
  // Each table passes back its own part of the filters alone, such as { days }, and leaves out the
  // other two.
  return (
    <BottomSheet
      animation="fade"
      height={0.9}
      right={{ text: 'Close', icon: 'times', onPress: onClose }}
      title={section ?? undefined}
      visible={section !== null}
      onClose={onClose}
    >
      {section === ReportTypes.BreederMortality && (
        <DeathSection
          columns={breederColumns(links)}
          filter={filters.breeders}
          isLoading={isLoading}
          reload={reload}
          rows={lists.breeders}
          onFilter={(breeders) => filter({ breeders })}
        />
      )}
      {section === ReportTypes.KitMortality && (
        <DeathSection
          columns={kitColumns(links)}
          filter={filters.kits}
          isLoading={isLoading}
          reload={reload}
          rows={lists.kits}
          onFilter={(kits) => filter({ kits })}
        />
      )}
      {section === ReportTypes.InactiveBreeders && (
        <InactiveSection
          columns={inactiveColumns(links)}
          days={filters.days}
          isLoading={isLoading}
          reload={reload}
          rows={lists.inactive}
          onDaysChange={(days) => filter({ days })}
        />
      )}
    </BottomSheet>
  );
}
