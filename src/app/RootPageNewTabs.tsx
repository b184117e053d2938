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

// The stacks behind the other tabs are made when they are first opened.
const tabs: (Tab & { component: ComponentType })[] = [
  { name: 'Dashboard', label: 'Dashboard', component: DashboardStack, Icon: DashboardIcon },
  { name: 'BreedersNew', label: 'Breeder', component: () => <BreedersNewStack />, Icon: BreedersIcon },
  { name: 'Litters', label: 'Litter', component: () => <LittersStack />, Icon: LittersIcon },
  { name: 'ScheduleTasksNew', label: 'Tasks', component: () => <ScheduleTasksNewStack />, Icon: TasksIcon },
  { name: 'MenuList', label: 'More', component: () => <MenuListStack />, Icon: MoreIcon },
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
      {tabs.map(({ name, component }) => (
        <Tabs.Screen key={name} component={component} name={name} />
      ))}
    </Tabs.Navigator>
  );
}
