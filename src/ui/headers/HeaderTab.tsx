import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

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
  return (
    <View style={[HeaderStyles.tabContainer, tabContainderStyle]}>
      <View role="tablist" style={[HeaderStyles.tabBar, tabBarStyle]}>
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
                style={[HeaderStyles.tabButtonText, titleStyle]}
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
