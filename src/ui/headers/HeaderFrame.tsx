/*
 * Lays out the gradient bar that Header and IconHeader share: a left group, a title of at most two
 * lines and a right group. The gradient lies outside the padded view, so its colours also fill the
 * space behind the status bar. Props that are not picked out by name go on to the title's AppText.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { GradientView } from '#/platform/GradientView';
import { useIsNarrow } from '#/platform/useIsNarrow';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { useInsets } from '#/ui/core/useInsets';
import { WindowContext } from '#/ui/core/WindowContext';

type HeaderFrameProps = {
  title?: string;
  /**
   * This and adjustSpacing reach the title through the rest props. A new prop that is not meant
   * for the text must be destructured in HeaderFrame.
   */
  fontType?: string;
  adjustSpacing?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 at the top to 1; evenly spread without it. */
  locations?: readonly [number, number, ...number[]];
  /**
   * Applied after the insets, so a paddingTop given here replaces the clearance of the status bar.
   */
  style?: StyleProp<ViewStyle>;
};

/** The bar at the top of a screen, clear of the status bar: a title between two groups of actions. */
export function HeaderFrame({ title, left, right, colors, locations, style, ...text }: HeaderFrameProps) {
  const insets = useInsets();
  const isNarrow = useIsNarrow(380);
  // Inside a window the title takes the id which that window provides; elsewhere it is undefined
  // and the heading has no id.
  const headingId = useContext(WindowContext)?.headingId;
  return (
    <GradientView colors={colors} locations={locations}>
      <View
        style={[
          HeaderStyles.header,
          { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right },
          style,
        ]}
      >
        <View style={HeaderStyles.headerSection}>
          <View style={HeaderStyles.leftPanel}>{left}</View>
          <View accessible={Boolean(title)} id={headingId} role="heading" style={HeaderStyles.title}>
            <AppText
              {...text}
              numberOfLines={2}
              style={[HeaderStyles.titleText, isNarrow && HeaderStyles.narrowTitle]}
            >
              {title}
            </AppText>
          </View>
          <View style={HeaderStyles.rightPanel}>{right}</View>
        </View>
      </View>
    </GradientView>
  );
}
