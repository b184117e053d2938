import { CommonActions } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { isAndroid } from '#/platform/device';
import { useIsNarrow } from '#/platform/useIsNarrow';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useInsets } from '#/ui/core/useInsets';

export type Tab = { name: string; label: string; Icon: ComponentType<{ color: string }> };

/** What a tab navigator says about itself. */
export type TabBarProps = {
  state: { key: string; index: number; routes: { key: string; name: string; params?: object }[] };
  navigation: {
    emit: (event: { type: 'tabPress'; target: string; canPreventDefault: true }) => {
      defaultPrevented?: boolean;
    };
    dispatch: (action: { type: string; payload?: object; target: string }) => void;
  };
};

/** The bar at the bottom of the app. It makes room for the keyboard. */
export function TabBar({ state, navigation, tabs }: TabBarProps & { tabs: readonly Tab[] }) {
  const { bottom } = useInsets();
  // Five labels side by side leave a phone too little room for their usual size.
  const isNarrow = useIsNarrow(400);
  const isTiny = useIsNarrow(350);
  if (useKeyboardShown()) return null;

  function open({ key, name, params }: TabBarProps['state']['routes'][number], isCurrent: boolean) {
    // A stack listens for the tap on its own tab.
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (isCurrent || press.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  }

  return (
    <View role="tablist" style={[styles.bar, { height: 56 + bottom, paddingBottom: bottom }]}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({ name }) => name === route.name);
        const isCurrent = index === state.index;
        const color = isCurrent ? palette.accent : '#9a9b9a';
        return (
          tab && (
            <TouchArea
              key={route.key}
              aria-selected={isCurrent}
              role="tab"
              style={styles.tab}
              onPress={() => open(route, isCurrent)}
            >
              <tab.Icon color={color} />
              <AppText
                fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM}
                numberOfLines={1}
                style={[
                  HeaderStyles.bottomTabTitle,
                  isNarrow && styles.narrow,
                  isTiny && styles.tiny,
                  { color },
                ]}
              >
                {tab.label}
              </AppText>
            </TouchArea>
          )
        );
      })}
    </View>
  );
}

function useKeyboardShown(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // Android tells only when it is done.
    const moment = isAndroid ? 'Did' : 'Will';
    const listeners = [
      Keyboard.addListener(`keyboard${moment}Show`, () => setShown(true)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => setShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isShown;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#d8d8d8',
    backgroundColor: palette.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  narrow: { fontSize: 13 },
  tiny: { fontSize: 12 },
});
