import { NavigationContainer } from '@react-navigation/native';

import { LaunchScreen } from '#/app/launch/LaunchScreen';
import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { RootPageNewTabs } from '#/app/RootPageNewTabs';
import { AuthPageStack } from '#/app/stacks/AuthPageStack';
import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { LittersStack } from '#/app/stacks/LittersStack';

const RootStack = makeStack({
  LaunchScreen,
  AuthPage: AuthPageStack,
  RootPageNew: RootPageNewTabs,
  ScanQRCodeMenu: plainScreen('Scan Q R Code Menu'),
  Breeders: BreedersNewStack,
  Litters: LittersStack,
  ScheduleTasksNew: plainScreen('Schedule Tasks'),
  General1: plainScreen('General'),
  // Also in the More menu; here it serves the schedule of an offline start.
  QueueList: lazyScreen(async () => (await import('#/tasks/QueueListScreen')).QueueListScreen),
});

export function RootNavigator() {
  return (
    // Screens open one another by bare name, also those of a tab whose stack is mounted below.
    <NavigationContainer navigationInChildEnabled documentTitle={{ formatter: () => 'Quillmere' }}>
      <RootStack />
    </NavigationContainer>
  );
}
