import { StyleSheet, View } from 'react-native';

import type { Role } from '#/api/users/Role';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { CardNew } from '#/ui/lists/CardNew';

type RoleCardProps = { role: Role; onMenuPress: () => void };

export function RoleCard({ role, onMenuPress }: RoleCardProps) {
  const name = role.display_name || '--';
  return (
    <CardNew noPadding parentStyle={styles.card} style={styles.content}>
      <View style={styles.texts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.name}>
          {name}
        </AppText>
        <AppText numberOfLines={2} style={styles.description}>
          {role.description?.replace(/\s+/g, ' ') || '--'}
        </AppText>
      </View>
      <TouchArea accessibilityLabel={`Menu of ${name}`} style={styles.menu} onPress={onMenuPress}>
        <MenuDotsIcon color={palette.faint} size={22} />
      </TouchArea>
    </CardNew>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14 },
  content: { flexDirection: 'row' },
  texts: { flex: 1, gap: 4, paddingLeft: 14, paddingVertical: 14 },
  name: { fontSize: 17, lineHeight: 21, color: palette.text },
  description: { fontSize: 14, lineHeight: 19, color: palette.muted },
  menu: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});
