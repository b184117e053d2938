/*
 * Asks `findStart` where to go whenever the screen gains focus, and turns the answer into
 * navigation. `findStart` may call `goHome` before it has its answer, so home can already be open
 * when the answer arrives. Only "stuck" keeps the user here, with buttons in place of the spinner.
 */
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { findStart, type Start } from '#/app/launch/findStart';
import { StartButton } from '#/auth/StartButton';
import { StartPicture } from '#/auth/StartPicture';
import { TokenStorage } from '#/core/storage/TokenStorage';
import launchLogo from '#/images/launch/launch-logo.png';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** The start picture, shown while it is decided where the app opens. */
export function LaunchScreen({ navigation }: ScreenProps<'LaunchScreen'>) {
  const [isStuck, setStuck] = useState(false);

  const start = useCallback(async () => {
    setStuck(false);
    // Belongs to one run, so that a later focus or retry can open home again.
    let isHome = false;
    const goHome = () => {
      // `findStart` may call this early and still return "home"; a second reset would throw away
      // what the user has opened meanwhile.
      if (!isHome) navigation.resetTo('RootPageNew');
      isHome = true;
    };
    const found = await findStart(goHome).catch((error: unknown): Start => {
      console.log('The start failed', error);
      // Without this a rejected start would leave the spinner turning.
      return 'stuck';
    });
    // When "signIn" comes after home was opened, the stack is reset so that no screen of the ended
    // session lies behind the sign-in page. Otherwise this screen stays beneath, and coming back
    // to it starts again.
    if (found === 'home') goHome();
    else if (found === 'stuck') setStuck(true);
    else if (found === 'schedule') navigation.navigate('ScheduleTasksNew', { isOffline: true });
    else if (isHome) navigation.resetTo('AuthPage');
    else navigation.navigate('AuthPage');
  }, [navigation]);

  // Coming back here, from the sign-in or the offline schedule, must lead somewhere again.
  useEffect(() => navigation.onFocus(() => void start()), [navigation, start]);

  const logIn = () => {
    TokenStorage.removeAccessToken();
    navigation.navigate('AuthPage');
  };

  return (
    <StartPicture style={styles.screen}>
      <Image source={launchLogo} resizeMode="contain" style={styles.logo} accessibilityLabel="Quillmere" />
      {isStuck ? (
        <View style={styles.foot}>
          <AppText style={styles.text}>
            We couldn't load your rabbitry. Check your connection and try again.
          </AppText>
          <StartButton title="Try again" onPress={() => void start()} />
          <StartButton isSecond title="Log in" onPress={logIn} />
        </View>
      ) : (
        <ActivityIndicator color={palette.white} style={styles.foot} />
      )}
    </StartPicture>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: 200, height: 150 },
  foot: { position: 'absolute', bottom: 90, width: '100%', maxWidth: 420, paddingHorizontal: 30, gap: 12 },
  text: {
    color: palette.white,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    marginBottom: 8,
  },
});
