import { lazy, type ReactElement, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { watchReachability } from '#/platform/network';
import { useAppSelector } from '#/state/store';
import { TasksListNew } from '#/tasks/list/TasksListNew';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import { IconHeader } from '#/ui/headers/IconHeader';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

const TaskCalendarTab = lazy(async () => ({
  default: (await import('./calendar/TaskCalendarTab')).TaskCalendarTab,
}));
const ScheduleWeekGridTab = lazy(async () => ({
  default: (await import('./week/ScheduleWeekGridTab')).ScheduleWeekGridTab,
}));
const BreedPlansTab = lazy(async () => ({ default: (await import('./plans/BreedPlansTab')).BreedPlansTab }));

type View = 'list' | 'calendar' | 'chain' | 'plans';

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

  const [view, setView] = useState<View>('list');
  // The other views need the server, so their tabs come with the network. They stay when it is lost again, as it
  // often is in a barn.
  const [hasViews, setHasViews] = useState(false);
  if (isOnline && !isOffline && !hasViews) setHasViews(true);
  const tab = (title: string, name: View, screen: ReactElement) => ({
    title,
    isSelected: name === view,
    screen: <Suspense fallback={<ProgressIndicator />}>{screen}</Suspense>,
    onPress: () => setView(name),
  });

  return (
    <MasterView>
      <IconHeader
        leftIcon={hasWayBack && <BackArrowIcon />}
        leftIconPress={navigation.goBack}
        leftIconText={hasWayBack ? 'Back' : undefined}
        rightIcon1={scheduleView && <AppIcon color={palette.white} name="history" size={20} />}
        rightIconLabel1="Queue History"
        rightIconPress1={() => navigation.navigate('QueueList')}
        title="Schedule"
      />
      {scheduleView ? (
        <HeaderTabNew
          // The same `HeaderTabNew` with its bar hidden: another element would remount the task list when the views
          // join it.
          styles={!hasViews && styles.hidden}
          tabs={[
            tab('List', 'list', <TasksListNew />),
            ...(hasViews
              ? [
                  tab('Calendar', 'calendar', <TaskCalendarTab />),
                  tab('Chain', 'chain', <ScheduleWeekGridTab navigation={navigation} />),
                  tab('Breed Plans', 'plans', <BreedPlansTab navigation={navigation} />),
                ]
              : []),
          ]}
        />
      ) : (
        <NoRecordsView showInfo={false} title="You don't have permission to access Tasks" />
      )}
    </MasterView>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
