import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isAndroid } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type NoRecordsViewProps = {
  title?: string;
  info?: string;
  showInfo?: boolean;
  /** Whatever helps on from here, such as a button. */
  children?: ReactNode;
};

/** Says in the place of a list why it is empty, and what to do about it. */
export function NoRecordsView({ title, info, showInfo = true, children }: NoRecordsViewProps) {
  return (
    <View style={styles.space}>
      <AppText fontType={ThemeConstants.HELVETICA_LIGHT} style={styles.title}>
        {title}
      </AppText>
      {showInfo && (
        <AppText fontType={ThemeConstants.HELVETICA_LIGHT} style={styles.info}>
          {info || "Tap the '+' icon to get started"}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 18, lineHeight: 22, color: palette.text, textAlign: 'center' },
  info: {
    marginTop: isAndroid ? 15 : 18,
    fontSize: isAndroid ? 15 : 14,
    color: palette.fainter,
    textAlign: 'center',
  },
});
