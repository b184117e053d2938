import { type Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { isBrowser } from '#/platform/device';
import { useTouchReach } from '#/platform/touchReach';
import { ThemeConstants } from './ThemeConstants';

export type TouchAreaProps = Omit<PressableProps, 'style' | 'hitSlop'> & {
  style?: StyleProp<ViewStyle>;
  /** How much of it stays visible under a finger. */
  activeOpacity?: number;
  /** Another control is so near that a touch area of 44 by 44 points would cover a part of it. */
  isTight?: boolean;
  ref?: Ref<View>;
};

/** Roles that a browser's user also presses with Space. React Native Web does that for buttons only. */
const pressedBySpace = new Set<Role | undefined>(['checkbox', 'radio', 'switch', 'tab']);

const inBrowser: object | false = isBrowser && {
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    // The page would scroll.
    event.preventDefault();
    if (!event.repeat) (event.currentTarget as HTMLElement).click();
  },
};

/**
 * Whatever can be pressed, on 44 by 44 points at least, however small it is drawn. It is a button to screen readers and
 * browsers; one that holds further buttons must say `role="group"`, because no button may stand inside another.
 */
export function TouchArea({
  style,
  activeOpacity = ThemeConstants.TOUCHABLE_ACTIVE_OPACITY,
  role = 'button',
  isTight = false,
  ...rest
}: TouchAreaProps) {
  const reach = useTouchReach(rest.onLayout);
  return (
    <Pressable
      {...(pressedBySpace.has(role) && inBrowser)}
      {...rest}
      {...(!isTight && reach)}
      role={role}
      style={({ pressed }) => [style, pressed && !rest.disabled && { opacity: activeOpacity }]}
    />
  );
}
