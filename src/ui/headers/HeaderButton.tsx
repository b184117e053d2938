/*
 * Wraps the content of a header action in a touch area that dismisses the keyboard and then runs
 * the handler.
 */
import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { TouchArea } from '#/ui/core/TouchArea';

type HeaderButtonProps = {
  label?: string;
  /**
   * Without it a press still closes the keyboard.
   */
  onPress?: () => void;
  isDisabled?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One action of a header, as high as the header itself. It closes the keyboard first. */
export function HeaderButton({
  label,
  onPress,
  isDisabled = false,
  activeOpacity,
  style,
  children,
}: HeaderButtonProps) {
  return (
    <TouchArea
      accessibilityLabel={label}
      activeOpacity={activeOpacity}
      disabled={isDisabled}
      style={[HeaderStyles.actionButton, styles.button, style]}
      onPress={() => {
        // Dismissing comes first: after the handler, it would also close a keyboard that the
        // handler had just opened.
        Keyboard.dismiss();
        onPress?.();
      }}
    >
      {children}
    </TouchArea>
  );
}

/**
 * An icon 20 wide with its padding comes to 40, so the minimum keeps the touch area at 44. The
 * caller's style comes later in the list and can override this.
 */
const styles = StyleSheet.create({ button: { height: '100%', minWidth: 44, paddingHorizontal: 10 } });
