/*
 * Builds a HeaderFrame from drawings that the caller supplies: one button at the left with an
 * icon, a text or both, up to three icon buttons at the right, and a text or spinner after them.
 * Parts without content get no button. Unlike Header it asks nothing about unsaved entries, so a
 * caller that needs the question wraps its own handler, as BackHeader does.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { stylesOnUse } from '#/ui/core/stylesOnUse';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { HeaderButton } from './HeaderButton';
import { HeaderFrame } from './HeaderFrame';

type IconHeaderProps = {
  title?: string;
  /**
   * The icon and leftIconText share one button and one handler; either is enough to make it
   * appear.
   */
  leftIcon?: ReactNode;
  leftIconText?: string;
  leftIconPress?: () => void;
  /** What a screen reader says of an icon that stands without text. */
  leftIconLabel?: string;
  /**
   * Icon, handler and label belong together by their number. A handler or label without its icon
   * has no effect.
   */
  rightIcon1?: ReactNode;
  rightIcon2?: ReactNode;
  rightIcon3?: ReactNode;
  rightIconPress1?: () => void;
  rightIconPress2?: () => void;
  rightIconPress3?: () => void;
  rightIconLabel1?: string;
  rightIconLabel2?: string;
  rightIconLabel3?: string;
  /** A text or a spinner after the icons. */
  rightIconText?: ReactNode;
  /**
   * Makes no button by itself: without rightIconText it is not used.
   */
  rightTextPress?: () => void;
  /**
   * At least two colours, from top to bottom; without them the header runs from the accent to the
   * band colour.
   */
  colors?: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
};

// How much of a pressed icon stays visible, as in the system's own headers.
const systemOpacity = 0.2;

/** The header of the newer lists and profiles: the screen brings its own drawings. */
export function IconHeader(props: IconHeaderProps) {
  const { leftIcon, leftIconText, leftIconPress, rightIconText, rightTextPress } = props;
  // The order here is the order on screen, from left to right. An empty slot is skipped and takes
  // no place, so with icons 1 and 3 alone the two stand side by side.
  const slots = [
    { icon: props.rightIcon1, onPress: props.rightIconPress1, label: props.rightIconLabel1 },
    { icon: props.rightIcon2, onPress: props.rightIconPress2, label: props.rightIconLabel2 },
    { icon: props.rightIcon3, onPress: props.rightIconPress3, label: props.rightIconLabel3 },
  ];
  return (
    <HeaderFrame
      colors={props.colors ?? [palette.accent, palette.band]}
      fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
      style={props.style}
      title={props.title}
      left={
        (leftIcon || leftIconText) && (
          <HeaderButton
            activeOpacity={systemOpacity}
            label={props.leftIconLabel}
            style={styles.left}
            onPress={leftIconPress}
          >
            {leftIcon}
            {Boolean(leftIconText) && (
              <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={1} style={styles.leftText}>
                {leftIconText}
              </AppText>
            )}
          </HeaderButton>
        )
      }
      right={
        <>
          {slots.map(
            ({ icon, onPress, label }, index) =>
              icon && (
                <HeaderButton key={index} activeOpacity={systemOpacity} label={label} onPress={onPress}>
                  {icon}
                </HeaderButton>
              ),
          )}
          {Boolean(rightIconText) && (
            <HeaderButton activeOpacity={systemOpacity} style={styles.text} onPress={rightTextPress}>
              <View>{rightIconText}</View>
            </HeaderButton>
          )}
        </>
      }
    />
  );
}

/**
 * These override the HeaderButton's own measures: the left button keeps 10 of padding at its right
 * but only 4 at the screen's edge, and the text button is at least 56 wide instead of 44.
 */
const styles = stylesOnUse({
  left: { flexDirection: 'row', paddingLeft: 4 },
  leftText: { fontSize: 17, lineHeight: 22, letterSpacing: 0.41, color: palette.white },
  text: { minWidth: 56, paddingRight: 14 },
});
