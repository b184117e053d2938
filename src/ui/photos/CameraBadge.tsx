import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type CameraBadgeProps = { icon?: string; color?: string };

/** Hangs on a picture that can be pressed to choose another. */
export function CameraBadge({
  icon = 'camera',
  color: backgroundColor = ThemeConstants.PRIMARY_GREEN,
}: CameraBadgeProps) {
  return (
    <View pointerEvents="none" style={[styles.badge, { backgroundColor }]}>
      <AppIcon color={ThemeConstants.WHITE_COLOR} name={icon} size={13} />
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
    borderColor: ThemeConstants.WHITE_COLOR,
    borderRadius: 16,
  },
});
