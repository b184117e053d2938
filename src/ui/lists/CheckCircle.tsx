import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** The round mark of a row that can be chosen: a filled disc with a check, or an empty ring. */
export function CheckCircle({ checked, size = 28 }: { checked: boolean; size?: number }) {
  // The drawing keeps a little clear of its square.
  const side = Math.round(size * 0.86);
  return (
    <View
      style={[
        styles.ring,
        { width: side, height: side, margin: (size - side) / 2, borderRadius: side / 2 },
        checked && styles.checked,
      ]}
    >
      {checked && <AppIcon color={ThemeConstants.WHITE_COLOR} name="check" size={side * 0.5} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: ThemeConstants.SECONDARY_FONT_COLOR_NEW,
  },
  checked: { borderColor: ThemeConstants.BUCK4COLOR, backgroundColor: ThemeConstants.BUCK4COLOR },
});
