/*
 * Draws one role of the list with its name, a short description and a button for its menu. What
 * the menu does is left to the parent.
 */
import { StyleSheet, View } from 'react-native';

import type { Role } from '#/api/users/Role';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardNew } from '#/ui/cards/CardNew';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type RoleCardProps = { role: Role; onMenuPress: () => void };

export function RoleCard({ role, onMenuPress }: RoleCardProps) {
  // An empty name falls back to dashes too, and the menu button gets the same text.
  const name = role.display_name || '--';
  // Line breaks and repeated spaces in the description shrink to one space, so that blank lines do
  // not use up the two lines it may take.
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
      <MenuButton of={name} size={22} onPress={onMenuPress} />
    </CardNew>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14 },
  content: { flexDirection: 'row' },
  texts: { flex: 1, gap: 4, paddingLeft: 14, paddingVertical: 14 },
  name: { fontSize: 17, lineHeight: 21, color: palette.text },
  description: { fontSize: 14, lineHeight: 19, color: palette.muted },
});
