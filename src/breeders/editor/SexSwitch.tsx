import { StyleSheet, View } from 'react-native';

import type { Sex } from '#/api/records';
import { ToggleSwitch } from '#/ui/actions/ToggleSwitch';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type SexSwitchProps = {
  isDoe: boolean;
  /** Of the caption. */
  color?: string;
  onChange: (sex: Sex) => void;
};

/** Whether a rabbit is a buck or a doe, where one of them must be chosen. */
export function SexSwitch({ isDoe, color = ThemeConstants.SECONDARY_FONT_COLOR, onChange }: SexSwitchProps) {
  return (
    <View style={styles.row}>
      <AppText style={[styles.caption, { color }]}>Sex</AppText>
      <ToggleSwitch
        accessibilityLabel="Doe"
        isOn={isDoe}
        offColor={ThemeConstants.BUCK}
        offLabel="Buck"
        onColor={ThemeConstants.DOE}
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
