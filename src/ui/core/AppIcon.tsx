import glyphsByName from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome5Free.json';
import namesByStyle from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome5Free_meta.json';
import { Text, type TextProps } from 'react-native';

import { iconFamilies } from './iconFamilies';

type AppIconProps = Omit<TextProps, 'children'> & {
  /** A glyph of Font Awesome 5, such as "chevron-left". */
  name: string;
  size?: number;
  color?: string;
  /** Filled, which is the rule; `false` asks for the outlined drawing where there is one. */
  solid?: boolean;
};

const glyphs: Record<string, number> = glyphsByName;

function familyOf(name: string, solid: boolean): string {
  const styles = solid
    ? (['solid', 'regular', 'brands'] as const)
    : (['regular', 'solid', 'brands'] as const);
  return iconFamilies[styles.find((style) => namesByStyle[style].includes(name)) ?? 'solid'];
}

/** One glyph of the app's icon font. Screen readers pass over it unless it is labelled. */
export function AppIcon({ name, size = 12, color = 'black', solid = true, style, ...rest }: AppIconProps) {
  const glyph = glyphs[name];
  if (__DEV__ && !glyph) console.warn(`There is no icon "${name}".`);
  const isDecoration = !rest.accessibilityLabel && !rest['aria-label'];
  return (
    <Text
      aria-hidden={isDecoration}
      role={isDecoration ? undefined : 'img'}
      selectable={false}
      {...rest}
      allowFontScaling={false}
      style={[{ fontSize: size, color }, style, { fontFamily: familyOf(name, solid), fontWeight: 'normal' }]}
    >
      {glyph ? String.fromCodePoint(glyph) : ''}
    </Text>
  );
}
