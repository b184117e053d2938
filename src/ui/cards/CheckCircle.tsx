import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';

/** The round mark of a row that can be chosen: a filled disc with a check, or an empty ring. */
export function CheckCircle({ checked, size = 28 }: { checked: boolean; size?: number }) {
  const side = Math.round(size * 0.86);
  return (
    <View
      style={[
        styles.ring,
        { width: side, height: side, margin: (size - side) / 2, borderRadius: side / 2 },
        checked && styles.checked,
      ]}
    >
      {checked && <AppIcon color={palette.white} name="check" size={side * 0.5} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: palette.faint,
  },
  checked: { borderColor: palette.accent, backgroundColor: palette.accent },
});
