/*
 * Draws a box or a round mark with a label, pressable over its whole width. The owner holds the
 * value: a press begins an entry, then calls `onToggle`, and the mark changes when another
 * `isTicked` comes in.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { CheckCircle } from '#/ui/cards/CheckCircle';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useEntry } from '#/ui/fields/useEntry';

type TickBoxProps = {
  /**
   * Also the name for screen readers, so it is needed even when `hidesLabel` is set.
   */
  label: string;
  /** The label stands elsewhere, such as at the head of a table. */
  hidesLabel?: boolean;
  isTicked: boolean;
  /**
   * Changes the mark alone; `role` has to be set separately for a single choice.
   */
  isRound?: boolean;
  role?: 'radio' | 'checkbox';
  /**
   * Gets no value, so the owner works out the next one.
   */
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
};

export function TickBox({
  label,
  hidesLabel = false,
  isTicked,
  isRound = false,
  role = 'checkbox',
  onToggle,
  style,
}: TickBoxProps) {
  const beginEntry = useEntry(isTicked);
  return (
    <TouchArea
      accessibilityLabel={label}
      aria-checked={isTicked}
      role={role}
      style={[styles.box, style]}
      onPress={() => {
        beginEntry();
        onToggle();
      }}
    >
      {isRound ? (
        <CheckCircle checked={isTicked} />
      ) : (
        <AppIcon
          color={isTicked ? palette.accent : palette.faint}
          name={isTicked ? 'check-square' : 'square'}
          size={24}
          solid={isTicked}
        />
      )}
      {!hidesLabel && <AppText style={styles.label}>{label}</AppText>}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  label: { flex: 1, fontSize: 16, lineHeight: 21, color: palette.text },
});
