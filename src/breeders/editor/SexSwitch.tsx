import { StyleSheet, View } from 'react-native';

import type { Sex } from '#/api/records';
import { ToggleSwitch } from '#/ui/actions/ToggleSwitch';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

type SexSwitchProps = {
  isDoe: boolean;
  /** Of the caption. */
  color?: string;
  onChange: (sex: Sex) => void;
};

/** Whether a rabbit is a buck or a doe, where one of them must be chosen. */
export function SexSwitch({ isDoe, color = palette.muted, onChange }: SexSwitchProps) {
  return (
    <View style={styles.row}>
      <AppText style={[styles.caption, { color }]}>Sex</AppText>
      <ToggleSwitch
        accessibilityLabel="Doe"
        isOn={isDoe}
        offColor={palette.buck}
        offLabel="Buck"
        onColor={palette.doe}
        onLabel="Doe"
        onToggle={(isOn) => onChange(isOn ? 'doe' : 'buck')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 60 },
  caption: { fontSize: 16 },
});
