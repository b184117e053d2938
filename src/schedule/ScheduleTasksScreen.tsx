import { useEffect, useState } from 'react';

import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { watchReachability } from '#/platform/network';
import { useAppSelector } from '#/state/store';
import { TasksListNew } from '#/tasks/list/TasksListNew';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { IconHeader } from '#/ui/headers/IconHeader';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** The Tasks tab, and where the app opens without a network. */
export function ScheduleTasksScreen({
  navigation,
  route,
}: ScreenProps<'ScheduleTasks' | 'ScheduleTasksNew'>) {
  const { scheduleView } = useAppSelector((state) => state.hideView);
  const { fromMenu = false, isOffline = false } = route.params ?? {};
  const [isOnline, setOnline] = useState(false);
  useEffect(() => watchReachability((reachable) => setOnline(reachable === true)), []);
  // After an offline start there is nowhere to go back to until the network returns.
  const hasWayBack = fromMenu || (isOffline && isOnline);
  return (
    <MasterView>
      <IconHeader
        leftIcon={hasWayBack && <BackArrowIcon />}
        leftIconPress={navigation.goBack}
        leftIconText={hasWayBack ? 'Back' : undefined}
        rightIcon1={scheduleView && <AppIcon color={ThemeConstants.WHITE_COLOR} name="history" size={20} />}
        rightIconLabel1="Queue History"
        rightIconPress1={() => navigation.navigate('QueueList')}
        title="Schedule"
      />
      {scheduleView ? (
        <TasksListNew />
      ) : (
        <NoRecordsView showInfo={false} title="You don't have permission to access Tasks" />
      )}
    </MasterView>
  );
}
