import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';

type CameraBadgeProps = { icon?: string; color?: string };

/** Hangs on a picture that can be pressed to choose another. */
export function CameraBadge({ icon = 'camera', color: backgroundColor = palette.primary }: CameraBadgeProps) {
  return (
    <View pointerEvents="none" style={[styles.badge, { backgroundColor }]}>
      <AppIcon color={palette.white} name={icon} size={13} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: palette.white,
    borderRadius: 16,
  },
});
