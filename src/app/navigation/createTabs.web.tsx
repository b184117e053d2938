import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TabBarProps } from '#/app/TabBar';

type TabNavigatorProps = {
  tabBar: (props: TabBarProps) => ReactNode;
  /** Stands around each tab. */
  screenLayout?: (props: { children: ReactElement }) => ReactElement;
  children: ReactNode;
};

/** Tabs for browsers, as light as their stacks. A tab is drawn when it is first opened, and keeps its place. */
function TabNavigator({ tabBar, screenLayout, children }: TabNavigatorProps) {
  const { state, navigation, descriptors, render } = useNavigationBuilder(TabRouter, {
    screenLayout,
    children,
  });
  const current = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([current]);
  if (!opened.includes(current)) setOpened([...opened, current]);

  return render(
    <View style={styles.page}>
      <View style={styles.screens}>
        {opened.map((key) => (
          <View key={key} style={[styles.screen, key !== current && styles.hidden]}>
            {descriptors[key]?.render()}
          </View>
        ))}
      </View>
      {tabBar({ state, navigation: navigation as TabBarProps['navigation'] })}
    </View>,
  );
}

export const createTabs = createNavigatorFactory(TabNavigator);

const styles = StyleSheet.create({
  page: { flex: 1 },
  screens: { flex: 1 },
  screen: { ...StyleSheet.absoluteFill },
  hidden: { display: 'none' },
});
