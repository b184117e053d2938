import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { afterPaint } from '#/core/afterPaint';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { findStart } from '#/app/launch/findStart';
import { LaunchScreen } from '#/app/launch/LaunchScreen';
import { opensAtHome } from '#/app/launch/lookAhead';
import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { NavigationRoot } from '#/app/navigation/NavigationRoot';
import { rootNavigation } from '#/app/navigation/rootNavigation';
import { RootPageNewTabs } from '#/app/RootPageNewTabs';
import { AuthPageStack } from '#/app/stacks/AuthPageStack';
import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { LittersStack } from '#/app/stacks/LittersStack';
import { skipLeaveGuard } from '#/ui/navigation/skipLeaveGuard';
import { loseSession } from '#/state/session/loseSession';

export const RootStack = makeStack({
  // Their code runs only in the starts that show them.
  LaunchScreen: (props) => <LaunchScreen {...props} />,
  AuthPage: () => <AuthPageStack />,
  RootPageNew: RootPageNewTabs,
  ScanQRCodeMenu: lazyScreen(async () => (await import('#/cages/ScanQRCodeMenuScreen')).ScanQRCodeMenuScreen),
  Breeders: () => <BreedersNewStack />,
  Litters: () => <LittersStack />,
  ScheduleTasksNew: lazyScreen(
    async () => (await import('#/schedule/ScheduleTasksScreen')).ScheduleTasksScreen,
  ),
  General1: lazyScreen(async () => (await import('#/settings/general/General1Screen')).General1Screen),
  // Also in the More menu; here it serves the schedule of an offline start.
  QueueList: lazyScreen(async () => (await import('#/tasks/queue/QueueListScreen')).QueueListScreen),
});

const home = { routes: [{ name: 'RootPageNew' }] };

/** Leads to the sign-in, from wherever the breeder is when the server ends the session. */
async function leave() {
  await loseSession();
  // A sign-in that fails so stays as it is.
  if (rootNavigation.getRootState()?.routes.at(-1)?.name === 'AuthPage') return;
  const reset = CommonActions.reset({ routes: [{ name: 'AuthPage' }] });
  // Without a session there is nothing to keep on editing.
  rootNavigation.dispatch(skipLeaveGuard({ ...reset, target: rootNavigation.getRootState()?.key }));
}

export function RootNavigator() {
  // When the device knows enough, nobody sees the start picture.
  const [isHome] = useState(opensAtHome);
  useEffect(() => {
    // Makes sure that the session still holds, once the app shows what the device knows.
    if (isHome) afterPaint(() => void findStart(() => {}));
  }, [isHome]);
  useAppEvent(EventSubscription.SessionEnded, () => void leave());
  return (
    // Screens open one another by bare name, also those of a tab whose stack is mounted below.
    <NavigationRoot ref={rootNavigation} navigationInChildEnabled initialState={isHome ? home : undefined}>
      <RootStack />
    </NavigationRoot>
  );
}
