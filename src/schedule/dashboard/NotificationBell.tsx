import { View } from 'react-native';

import { BellIcon } from '#/images/icons/BellIcon';
import { stylesOnUse } from '#/ui/core/stylesOnUse';
import { palette } from '#/ui/core/palette';

/** The way to the notifications; a red dot says that there are new ones. */
export function NotificationBell({ hasNews }: { hasNews: boolean }) {
  if (!hasNews) return <BellIcon />;
  return (
    <View>
      <BellIcon />
      <View style={styles.dot} />
    </View>
  );
}

const styles = stylesOnUse({
  dot: {
    position: 'absolute',
    top: 0,
    right: 1,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: palette.danger,
  },
});
