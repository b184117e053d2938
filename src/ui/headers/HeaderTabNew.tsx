import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import type { HeaderTabItem } from './HeaderTabItem';
import { useSelectedTab } from './useSelectedTab';

type HeaderTabNewProps = {
  tabs: HeaderTabItem[];
  styles?: StyleProp<ViewStyle>;
  tabstyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  selectedTextStyles?: StyleProp<TextStyle>;
  disabled?: boolean;
  /**
   * Gets the function that switches to another tab, to call it at once or after a question about unsaved entries.
   * Without it the tabs switch at once.
   */
  leave?: (go: () => void) => void;
};

/** How much of the tab before the pressed one stays in sight. */
const neighbourInSight = 70;

/**
 * A strip of text tabs above the screen of the shown one. The highlight follows `isSelected`, which the owner changes
 * when a tab is pressed.
 */
export function HeaderTabNew({
  tabs,
  styles: stripStyle,
  tabstyles,
  textStyles,
  selectedTextStyles,
  disabled = false,
  leave = (go) => go(),
}: HeaderTabNewProps) {
  const [selected, select] = useSelectedTab(tabs);
  const strip = useRef<ScrollView>(null);
  const lefts = useRef<number[]>([]);
  const isPlaced = useRef(false);
  const scrolls = tabs.length > 3;

  function place(index: number, left: number) {
    lefts.current[index] = left;
    if (isPlaced.current || index !== selected) return;
    isPlaced.current = true;
    strip.current?.scrollTo({ x: left, animated: false });
  }

  function press(index: number) {
    select(index);
    // With a part of the tab before it in sight, the user sees that there are more.
    if (scrolls) strip.current?.scrollTo({ x: Math.max(0, (lefts.current[index] ?? 0) - neighbourInSight) });
  }

  return (
    <View style={HeaderStyles.tabContainer}>
      <View style={[HeaderStyles.tabBarNew, styles.bar, stripStyle]}>
        <ScrollView
          ref={strip}
          horizontal
          contentContainerStyle={[styles.tabs, !scrolls && styles.whole]}
          keyboardShouldPersistTaps="handled"
          role="tablist"
          style={styles.strip}
          scrollEnabled={scrolls}
          showsHorizontalScrollIndicator={false}
        >
          {tabs.map(({ title, isSelected }, index) => (
            <TouchArea
              key={index}
              aria-selected={index === selected}
              disabled={disabled}
              role="tab"
              style={[
                scrolls && styles.natural,
                tabstyles,
                HeaderStyles.tabTouchPanelNew,
                !scrolls && styles.share,
              ]}
              onLayout={scrolls ? ({ nativeEvent }) => place(index, nativeEvent.layout.x) : undefined}
              onPress={() => (index === selected ? press(index) : leave(() => press(index)))}
            >
              <AppText
                fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
                numberOfLines={1}
                style={
                  isSelected
                    ? [HeaderStyles.tabButtonSelectedTextNew, selectedTextStyles]
                    : [HeaderStyles.tabButtonTextNew, textStyles]
                }
              >
                {title}
              </AppText>
              {isSelected && (
                <View
                  style={[
                    styles.underline,
                    selectedTextStyles !== undefined && { backgroundColor: palette.accent },
                  ]}
                />
              )}
            </TouchArea>
          ))}
        </ScrollView>
      </View>
      {tabs[selected]?.screen}
    </View>
  );
}

const styles = StyleSheet.create({
  // The touch areas of the tabs are higher than the strip. A `ScrollView` cuts them off at its edges, so these stand
  // a little further out.
  bar: { zIndex: 1 },
  strip: { marginVertical: -2 },
  tabs: { paddingVertical: 2 },
  whole: { flexGrow: 1 },
  share: { flexGrow: 1, flexBasis: 0 },
  natural: { paddingHorizontal: 14 },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: '80%',
    height: 3,
    borderRadius: 3,
    backgroundColor: palette.white,
  },
});
