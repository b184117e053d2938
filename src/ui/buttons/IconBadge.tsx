import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isAndroid } from '#/platform/device';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';

type IconBadgeProps = {
  icon: string;
  color: string;
  size?: number;
  iconSize?: number;
  hasShadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A white glyph on a round disc. */
export function IconBadge({
  icon,
  color,
  size = 32,
  iconSize = 17,
  hasShadow = false,
  style,
}: IconBadgeProps) {
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
        hasShadow && styles.shadow,
        style,
      ]}
    >
      <AppIcon name={icon} size={iconSize} color={palette.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  shadow: isAndroid
    ? { elevation: 10 }
    : { shadowColor: '#585858', shadowOpacity: 0.3, shadowRadius: 1, shadowOffset: { width: 2, height: 0 } },
});
