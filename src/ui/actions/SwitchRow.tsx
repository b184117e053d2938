/*
 * Puts a label, an optional state text and a switch in one row that can be pressed as a whole. A
 * touch beside the switch runs `toggle`; a touch on the switch is handled by the switch, which
 * reports to the same `onToggle`, so one touch reports once.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { useEntry } from '#/ui/fields/useEntry';
import { ToggleSwitch, type ToggleSwitchProps } from './ToggleSwitch';

type SwitchRowProps = {
  label: string;
  labelColor?: string;
  /** Says beside the switch what it stands for now. */
  state?: string;
  isOn: boolean;
  onColor?: string;
  size?: ToggleSwitchProps['size'];
  onToggle: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** A switch at the end of its row. A touch anywhere on the row turns it. */
export function SwitchRow({
  label,
  labelColor,
  state,
  isOn,
  onColor,
  size,
  onToggle,
  style,
}: SwitchRowProps) {
  const beginEntry = useEntry(isOn);

  function toggle() {
    // `ToggleSwitch` does the same on its own press, so both ways start an entry before the owner
    // hears of the change.
    beginEntry();
    onToggle(!isOn);
  }

  // `accessible={false}` keeps the row from merging into one element, so a screen reader reaches
  // the switch itself.
  return (
    <Pressable accessible={false} style={[styles.row, style]} onPress={toggle}>
      <AppText style={[styles.label, labelColor !== undefined && { color: labelColor }]}>{label}</AppText>
      {state !== undefined && <AppText style={styles.state}>{state}</AppText>}
      <ToggleSwitch
        accessibilityLabel={label}
        isOn={isOn}
        offColor={palette.firmLine}
        onColor={onColor}
        size={size}
        onToggle={onToggle}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  label: { flex: 1, fontSize: 16, color: palette.text },
  state: { fontSize: 15, color: palette.primary },
});
