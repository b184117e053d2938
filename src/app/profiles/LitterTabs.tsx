import type { Litter } from '#/api/litters/Litter';
import { NotesNew } from '#/breeders/notes/NotesNew';
import { SharedLedgersNew } from '#/finance/ledger/SharedLedgersNew';
import { LitterKitsTab } from '#/litters/profile/LitterKitsTab';
import { StatsNew } from '#/reports/statistics/StatsNew';
import { useAppSelector } from '#/state/store';
import { TimelineNew } from '#/tasks/timeline/TimelineNew';
import { ProfileTabs } from '#/ui/headers/ProfileTabs';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type LitterTabsProps = {
  litter: Litter;
  navigation: AppNavigation;
  reloadLitter: () => void;
  /** The same, and tells the list that has opened the litter. */
  updateLitter: () => void;
};

/** All that belongs to a litter. */
export function LitterTabs({ reloadLitter, updateLitter, ...tab }: LitterTabsProps) {
  const { scheduleView, financeView, reportView } = useAppSelector((state) => state.hideView);
  const { id } = tab.litter;
  return (
    <ProfileTabs
      tabs={[
        {
          title: 'Kits',
          draw: () => (
            <LitterKitsTab key={id} {...tab} reloadLitter={reloadLitter} updateLitter={updateLitter} />
          ),
        },
        { title: 'Notes', draw: () => <NotesNew key={id} afterSave={updateLitter} litter={tab.litter} /> },
        scheduleView && {
          title: 'Timeline',
          draw: () => <TimelineNew key={id} {...tab} afterWork={updateLitter} />,
        },
        financeView && { title: 'Ledger', draw: () => <SharedLedgersNew key={id} {...tab} /> },
        reportView && {
          title: 'Stats',
          draw: () => <StatsNew key={id} isFromLitter subject={tab.litter} />,
        },
      ]}
    />
  );
}
