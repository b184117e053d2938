import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

export function TorchButton({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  return (
    <TouchArea
      accessibilityLabel="Torch"
      aria-checked={isOn}
      role="switch"
      style={styles.button}
      onPress={onPress}
    >
      <AppIcon color={palette.white} name="bolt" size={20} />
      {!isOn && <View style={styles.stroke} />}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: '47%',
    right: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  stroke: {
    position: 'absolute',
    width: 26,
    height: 2,
    backgroundColor: palette.white,
    transform: [{ rotate: '45deg' }],
  },
});
