import type { ComponentType, ReactNode } from 'react';

import { createTabs } from '#/app/navigation/createTabs';
import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { DashboardStack } from '#/app/stacks/DashboardStack';
import { LittersStack } from '#/app/stacks/LittersStack';
import { MenuListStack } from '#/app/stacks/MenuListStack';
import { ScheduleTasksNewStack } from '#/app/stacks/ScheduleTasksNewStack';
import { type Tab, TabBar } from '#/app/TabBar';
import { BreedersIcon, DashboardIcon, LittersIcon, MoreIcon, TasksIcon } from '#/images/tabs/TabIcons';
import { CoveredEdge } from '#/ui/core/CoveredEdge';

const Tabs = createTabs();

export type TabName = 'Dashboard' | 'BreedersNew' | 'Litters' | 'ScheduleTasksNew' | 'MenuList';

// The stacks behind the other tabs are made when they are first opened.
const tabs: (Tab & { name: TabName; Stack: ComponentType })[] = [
  { name: 'Dashboard', label: 'Dashboard', Stack: DashboardStack, Icon: DashboardIcon },
  { name: 'BreedersNew', label: 'Breeder', Stack: () => <BreedersNewStack />, Icon: BreedersIcon },
  { name: 'Litters', label: 'Litter', Stack: () => <LittersStack />, Icon: LittersIcon },
  { name: 'ScheduleTasksNew', label: 'Tasks', Stack: () => <ScheduleTasksNewStack />, Icon: TasksIcon },
  { name: 'MenuList', label: 'More', Stack: () => <MenuListStack />, Icon: MoreIcon },
];

export function RootPageNewTabs() {
  return (
    <Tabs.Navigator
      screenLayout={({ children }: { children: ReactNode }) => (
        <CoveredEdge edge="bottom">{children}</CoveredEdge>
      )}
      screenOptions={{ headerShown: false }}
      tabBar={({ state, navigation }) => <TabBar navigation={navigation} state={state} tabs={tabs} />}
    >
      {tabs.map(({ name, Stack }) => (
        <Tabs.Screen key={name} component={Stack} name={name} />
      ))}
    </Tabs.Navigator>
  );
}
