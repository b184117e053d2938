import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { DashboardStack } from '#/app/stacks/DashboardStack';
import { LittersStack } from '#/app/stacks/LittersStack';
import { MenuListStack } from '#/app/stacks/MenuListStack';
import { ScheduleTasksNewStack } from '#/app/stacks/ScheduleTasksNewStack';
import { BreedersIcon, DashboardIcon, LittersIcon, MoreIcon, TasksIcon } from '#/images/tabs/TabIcons';
import { AppText } from '#/ui/core/AppText';
import { CoveredEdge } from '#/ui/core/CoveredEdge';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

const Tabs = createBottomTabNavigator();

const tabs: {
  name: string;
  label: string;
  component: ComponentType;
  Icon: ComponentType<{ color: string }>;
}[] = [
  { name: 'Dashboard', label: 'Dashboard', component: DashboardStack, Icon: DashboardIcon },
  { name: 'BreedersNew', label: 'Breeder', component: BreedersNewStack, Icon: BreedersIcon },
  { name: 'Litters', label: 'Litter', component: LittersStack, Icon: LittersIcon },
  { name: 'ScheduleTasksNew', label: 'Tasks', component: ScheduleTasksNewStack, Icon: TasksIcon },
  { name: 'MenuList', label: 'More', component: MenuListStack, Icon: MoreIcon },
];

export function RootPageNewTabs() {
  const { bottom } = useSafeAreaInsets();
  // Five labels side by side leave a phone too little room for their usual size.
  const isNarrow = useWindowDimensions().width < 480;
  return (
    <Tabs.Navigator
      screenLayout={({ children }) => <CoveredEdge edge="bottom">{children}</CoveredEdge>}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: '#03985d',
        tabBarInactiveTintColor: '#9a9b9a',
        tabBarHideOnKeyboard: true,
        tabBarLabelPosition: 'below-icon',
        tabBarStyle: { height: 56 + bottom },
        // The labels would stand out of the bar, and the page scroll.
        tabBarIconStyle: { marginTop: -4 },
      }}
    >
      {tabs.map(({ name, label, component, Icon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{
            title: label,
            tabBarIcon: ({ color }) => <Icon color={color} />,
            tabBarLabel: ({ color }) => (
              <AppText
                fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM}
                numberOfLines={1}
                style={[HeaderStyles.bottomTabTitle, isNarrow && styles.narrow, { color }]}
              >
                {label}
              </AppText>
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({ narrow: { fontSize: 13 } });
