import {
  createNavigatorFactory,
  type EventArg,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { coveredLayer, layer, page } from './layers';

type TabPress = EventArg<'tabPress', true>;
/** Only a stack inside a tab hears of its tab. */
type TabListening = { addListener?: (type: 'tabPress', listener: (event: TabPress) => void) => () => void };

/**
 * The library's own stack for browsers measures headers and frames that no screen of ours has, and would double the
 * time until the first one is drawn.
 */
function StackNavigator({ children }: { children: ReactNode }) {
  const { state, navigation, descriptors, render } = useNavigationBuilder(StackRouter, { children });

  // As on phones, a tap on the tab in use leads back to its first screen.
  useEffect(
    () =>
      (navigation as TabListening).addListener?.('tabPress', (event) => {
        if (!navigation.isFocused()) return;
        // Listeners that run after this one may still call `preventDefault`.
        requestAnimationFrame(() => {
          const { index, key } = navigation.getState();
          if (index > 0 && !event.defaultPrevented)
            navigation.dispatch({ ...StackActions.popToTop(), target: key });
        });
      }),
    [navigation],
  );

  return render(
    <div style={page}>
      {state.routes.map(({ key }, index) => (
        <div key={key} style={index === state.index ? layer : coveredLayer}>
          {descriptors[key]?.render()}
        </div>
      ))}
    </div>,
  );
}

export const createStack = createNavigatorFactory(StackNavigator);
