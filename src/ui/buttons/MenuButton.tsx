import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type MenuButtonProps = {
  /** The name of the record, for screen readers. */
  of: string | null | undefined;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** The three dots of a card, which open its menu. */
export function MenuButton({ of, color = palette.faint, size, style, onPress }: MenuButtonProps) {
  return (
    <TouchArea accessibilityLabel={`Menu of ${of}`} style={[styles.button, style]} onPress={onPress}>
      <MenuDotsIcon color={color} size={size} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 },
});
