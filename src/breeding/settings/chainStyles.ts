import { StyleSheet } from 'react-native';

import { palette } from '#/ui/core/palette';

export const chainStyles = StyleSheet.create({
  note: { marginTop: 12, fontSize: 13, lineHeight: 18, color: palette.muted },
});
