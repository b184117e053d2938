/*
 * Shows the logo and a line of text over the start picture and leads to the login or the
 * registration. It holds no state and asks the server nothing.
 */
import { Image, StyleSheet, View } from 'react-native';

import launchLogo from '#/images/launch/launch-logo.png';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { useInsets } from '#/ui/core/useInsets';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { StartButton } from './StartButton';
import { StartPicture } from './StartPicture';

/** The welcome: what the app is for, and the two ways in. */
export function HomeScreen({ navigation }: ScreenProps<'Home'>) {
  const insets = useInsets();
  // The insets keep the content clear of the system's bars: with 34 at the bottom, the buttons end
  // 66 above the edge.
  return (
    <StartPicture style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom + 32 }]}>
      <View style={styles.middle}>
        <Image accessibilityLabel="Quillmere" resizeMode="contain" source={launchLogo} style={styles.logo} />
        <AppText style={styles.text}>Organize, track, and schedule everything in your rabbitry.</AppText>
      </View>
      <View style={styles.buttons}>
        <StartButton title="Login" onPress={() => navigation.navigate('Login')} />
        <StartButton isSecond title="Register" onPress={() => navigation.navigate('Signup')} />
      </View>
    </StartPicture>
  );
}

/**
 * `middle` takes all the height the buttons leave, which holds them at the bottom. In a low window
 * the logo gives way through `flexShrink`, and `contain` keeps its proportions.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  logo: { flexShrink: 1, width: 240, height: 180 },
  // Breaks after "schedule".
  text: {
    maxWidth: 300,
    fontSize: 19,
    lineHeight: 27,
    textAlign: 'center',
    color: palette.white,
  },
  buttons: { gap: 14, width: '100%', maxWidth: 420, paddingHorizontal: 24 },
});
