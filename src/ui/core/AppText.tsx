import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { isAndroid, isBrowser } from '#/platform/device';

import { ThemeConstants } from './ThemeConstants';

type AppTextProps = {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  fontType?: string;
  adjustSpacing?: boolean;
  numberOfLines?: number;
  onPress?: () => void;
};

/**
 * All text of the app: in the app's own fonts, and at its own size whatever the device's text size is. A browser
 * shows a sans-serif font until they have loaded.
 */
export function AppText({
  children,
  style,
  fontType = ThemeConstants.HELVETICA_NORMAL,
  adjustSpacing = false,
  numberOfLines,
  onPress,
}: AppTextProps) {
  return (
    <Text
      allowFontScaling={false}
      ellipsizeMode="tail"
      numberOfLines={numberOfLines}
      onPress={onPress}
      role={onPress && 'button'}
      style={[
        style,
        { fontFamily: isBrowser ? `${fontType}, sans-serif` : fontType },
        !isAndroid && (adjustSpacing ? tight : loose),
      ]}
    >
      {children}
    </Text>
  );
}

const loose = { marginBottom: 0 };
// The layouts were made for a font whose letters sit high in the line. Ours sit in the middle, so the text is lifted.
const tight = { marginBottom: -6, top: -3 };
