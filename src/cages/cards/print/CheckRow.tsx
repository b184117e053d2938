/*
 * Draws a pressable row with the caller's content on the left and a check mark on the right. It
 * keeps no state: the caller passes isChecked and has to change it in onPress, or the mark stays
 * as it was.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckCircle } from '#/ui/cards/CheckCircle';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type CheckRowProps = {
  /**
   * Use radio where one choice replaces another, as in PrintOne, and checkbox where rows are
   * marked independently, as in RecordRow. The mark is drawn the same for both.
   */
  role: 'radio' | 'checkbox';
  isChecked: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** Something that can be chosen for printing, with its mark. */
export function CheckRow({ role, isChecked, onPress, children }: CheckRowProps) {
  return (
    <TouchArea aria-checked={isChecked} role={role} style={styles.row} onPress={onPress}>
      <View style={styles.content}>{children}</View>
      <CheckCircle checked={isChecked} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 10,
    marginBottom: 8,
    paddingLeft: 14,
    paddingRight: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  content: { flex: 1, gap: 6 },
});
