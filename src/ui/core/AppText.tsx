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
 * All text of the app: in the app's own fonts, and at its own size whatever the device's text size is.
 * A browser shows text before the fonts have arrived, and would use a serif one until then.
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
// The layouts count on a face that stands high in its line. Ours stands in the middle and is lifted instead.
const tight = { marginBottom: -6, top: -3 };
