import type { StyleProp, TextStyle } from 'react-native';

import { AppText } from './AppText';
import { palette } from './palette';
import { ThemeConstants } from './ThemeConstants';

type SubjectNameProps = { name: string | null | undefined; style?: StyleProp<TextStyle> };

/** Names the record at the head of its menu or dialog, because the list behind it is out of sight by then. */
export function SubjectName({ name, style }: SubjectNameProps) {
  if (!name?.trim()) return null;
  return (
    <AppText
      fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
      numberOfLines={2}
      style={[{ fontSize: 17, lineHeight: 22, color: palette.text }, style]}
    >
      {name}
    </AppText>
  );
}
