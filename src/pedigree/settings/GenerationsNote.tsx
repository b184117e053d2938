import { StyleSheet } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** Tells the user of a phone where the oldest generations have room. */
export function GenerationsNote() {
  return (
    <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.note}>
      If you would like to see more than 6 generations, please access your account using a browser or a
      tablet.
    </AppText>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 17,
    color: palette.slate,
    textAlign: 'center',
  },
});
