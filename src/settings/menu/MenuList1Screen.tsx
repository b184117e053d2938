import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { singleFlight } from '#/core/singleFlight';
import { buildSettings } from '#/platform/buildSettings';
import { ActionCreators } from '#/state/ActionCreators';
import { endSession } from '#/state/session/endSession';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { IconHeader } from '#/ui/headers/IconHeader';
import { MenuSections } from '#/ui/lists/MenuSections';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { pageStyles } from '#/settings/pageStyles';
import { menuSections } from './menuSections';
import { useAppVersion } from './useAppVersion';
import { useMenuAccount } from './useMenuAccount';

const signOut = singleFlight(endSession);

/** The way to everything that isn't a list of rabbits, and out of the account. */
export function MenuList1Screen({ navigation }: ScreenProps<'MenuList1'>) {
  const dispatch = useAppDispatch();
  const permissions = useAppSelector((state) => state.hideView);
  const [features] = useState(() => ({
    managesFarms: isFeatureOn('farm_management'),
    hasNewReports: isFeatureOn('new_reports'),
  }));
  const account = useMenuAccount();
  const version = useAppVersion();
  const [isSigningOut, setSigningOut] = useState(false);

  async function logOut() {
    setSigningOut(true);
    const isOut = await signOut();
    setSigningOut(false);
    if (!isOut) return;
    dispatch(ActionCreators.clearUser());
    navigation.resetTo('AuthPage');
  }

  return (
    <MasterView style={pageStyles.screen}>
      <IconHeader title="More" />
      <ScrollView contentContainerStyle={pageStyles.content}>
        <MenuSections
          sections={menuSections({ navigation, permissions, account, links: buildSettings, ...features })}
        />
        <TouchArea disabled={isSigningOut} style={styles.logOut} onPress={() => void logOut()}>
          <AppText
            fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
            style={[styles.logOutText, isSigningOut && styles.faint]}
          >
            LOG OUT
          </AppText>
        </TouchArea>
        <View style={styles.about}>
          <AppText style={styles.version}>{`You are running version ${version.running}`}</AppText>
          {Boolean(version.latest) && (
            <AppText style={styles.version}>{`The latest version is ${version.latest}`}</AppText>
          )}
          <AppText style={styles.version}>04-12-2024</AppText>
        </View>
      </ScrollView>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  logOut: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  logOutText: { fontSize: 17, color: palette.primary },
  faint: { opacity: 0.4 },
  about: { alignItems: 'center', gap: 2 },
  version: { fontSize: 13, lineHeight: 18, color: palette.muted },
});
