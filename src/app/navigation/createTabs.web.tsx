import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useState } from 'react';

import type { TabBarProps } from '#/app/TabBar';

import { coveredLayer, layer, page } from './layers';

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
    <div style={page}>
      <div style={page}>
        {opened.map((key) => (
          <div key={key} style={key === current ? layer : coveredLayer}>
            {descriptors[key]?.render()}
          </div>
        ))}
      </div>
      {tabBar({ state, navigation: navigation as TabBarProps['navigation'] })}
    </div>,
  );
}

export const createTabs = createNavigatorFactory(TabNavigator);
