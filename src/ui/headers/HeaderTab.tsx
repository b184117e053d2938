import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { useIsNarrow } from '#/platform/useIsNarrow';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import type { HeaderTabItem } from './HeaderTabItem';
import { useSelectedTab } from './useSelectedTab';

type HeaderTabProps = {
  tabs: HeaderTabItem[];
  tabContainderStyle?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  tabButtonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A grey bar whose selected segment is a raised white button, above the screen of that segment. */
export function HeaderTab({
  tabs,
  tabContainderStyle,
  tabBarStyle,
  tabButtonStyle,
  titleStyle,
}: HeaderTabProps) {
  const [selected, select] = useSelectedTab(tabs);
  // Five words side by side, or three long titles, are more than a small phone has room for at their usual size.
  const longest = Math.max(...tabs.map(({ title }) => title.length));
  const isCrowded = useIsNarrow(380) && tabs.length * longest > 36;
  return (
    <View style={[HeaderStyles.tabContainer, tabContainderStyle]}>
      <View role="tablist" style={[HeaderStyles.tabBar, styles.bar, tabBarStyle]}>
        {tabs.map(({ title }, index) => (
          <View
            key={index}
            style={[HeaderStyles.tabButton, index === selected && HeaderStyles.selected, tabButtonStyle]}
          >
            <TouchArea
              aria-selected={index === selected}
              role="tab"
              style={HeaderStyles.tabTouchPanel}
              onPress={() => select(index)}
            >
              <AppText
                numberOfLines={1}
                style={[HeaderStyles.tabButtonText, isCrowded && styles.crowded, titleStyle]}
                fontType={
                  index === selected
                    ? ThemeConstants.SF_PRO_DISPLAY_BOLD
                    : ThemeConstants.SF_PRO_DISPLAY_MEDIUM
                }
              >
                {title}
              </AppText>
            </TouchArea>
          </View>
        ))}
      </View>
      {tabs[selected]?.screen}
    </View>
  );
}

// The touch areas of the tabs are higher than the bar, and must lie above the screen below.
const styles = StyleSheet.create({ bar: { zIndex: 1 }, crowded: { fontSize: 12, letterSpacing: 0 } });
