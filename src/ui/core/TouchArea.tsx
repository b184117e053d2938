import { type Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

import { ThemeConstants } from './ThemeConstants';

export type TouchAreaProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** How much of it stays visible under a finger. */
  activeOpacity?: number;
  ref?: Ref<View>;
};

/**
 * Whatever can be pressed. It is a button to screen readers and browsers; one that holds further buttons
 * must say `role="group"`, because no button may stand inside another.
 */
export function TouchArea({
  style,
  activeOpacity = ThemeConstants.TOUCHABLE_ACTIVE_OPACITY,
  role = 'button',
  ...rest
}: TouchAreaProps) {
  return (
    <Pressable
      {...rest}
      role={role}
      style={({ pressed }) => [style, pressed && !rest.disabled && { opacity: activeOpacity }]}
    />
  );
}
