import type { ReactNode } from 'react';
import { Image, ImageBackground, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import rabbit from '#/images/app/splash.png';
import launchBackground from '#/images/launch/newbackground.png';
import { palette } from '#/ui/core/palette';

/** What lies behind the start and the way into an account: the app's green, with rabbits in two corners. */
export function StartPicture({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return (
    <ImageBackground
      imageStyle={styles.stretched}
      resizeMode="stretch"
      source={launchBackground}
      style={[styles.screen, style]}
    >
      <Image aria-hidden source={rabbit} style={[styles.rabbit, styles.above]} />
      <Image aria-hidden source={rabbit} style={[styles.rabbit, styles.below]} />
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.primary, overflow: 'hidden' },
  // A browser would draw it in its own size.
  stretched: { width: '100%', height: '100%' },
  rabbit: { position: 'absolute' },
  above: {
    top: -60,
    right: -110,
    width: 330,
    height: 330,
    opacity: 0.06,
    transform: [{ rotate: '14deg' }],
  },
  below: {
    bottom: -70,
    left: -90,
    width: 420,
    height: 420,
    opacity: 0.07,
    transform: [{ rotate: '-12deg' }],
  },
});
