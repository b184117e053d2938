import { StyleSheet, View } from 'react-native';

import { defaultPicture } from '#/api/images/defaultPicture';
import type { SubUser } from '#/api/users/SubUser';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { CardNew } from '#/ui/lists/CardNew';
import { type Fact, FactRows } from '#/ui/lists/FactRows';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

type UserCardProps = { user: SubUser; role?: string | null; onMenuPress: () => void };

const yesOrNo = (label: string, isSo: boolean): Fact =>
  isSo ? [label, 'Yes', ThemeConstants.STATUS_GREEN] : [label, 'No', ThemeConstants.BUTCHER_COLOR];

/** Somebody who works in the rabbitry too. */
export function UserCard({ user: { name, email, is_invited, user_id }, role, onMenuPress }: UserCardProps) {
  return (
    <CardNew noPadding parentStyle={styles.card}>
      <View style={styles.head}>
        <AnimalPhoto image={{ path: defaultPicture }} size={55} />
        <View style={styles.names}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.name}>
            {name}
          </AppText>
          <AppText numberOfLines={1} style={styles.email}>
            {email}
          </AppText>
        </View>
        <TouchArea accessibilityLabel={`Menu of ${name}`} style={styles.menu} onPress={onMenuPress}>
          <MenuDotsIcon color={ThemeConstants.SECONDARY_FONT_COLOR_NEW} size={22} />
        </TouchArea>
      </View>
      <View style={styles.facts}>
        <FactRows
          facts={[
            ['Role:', role],
            yesOrNo('Invited:', is_invited === 1),
            yesOrNo('Registered:', Boolean(user_id)),
          ]}
          missing=""
        />
      </View>
    </CardNew>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 14,
    borderBottomWidth: 1,
    borderBottomColor: ThemeConstants.DIVIDER_COLOR,
  },
  names: { flex: 1, gap: 3, paddingVertical: 14 },
  name: { fontSize: 17, lineHeight: 21, color: ThemeConstants.PRIMARY_FONT_COLOR },
  email: { fontSize: 13, lineHeight: 17, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  menu: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 48 },
  facts: { paddingHorizontal: 14, paddingVertical: 10 },
});
