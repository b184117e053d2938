import { StyleSheet, View } from 'react-native';

import type { Sex } from '#/api/records';
import { AppRadioButton } from '#/ui/actions/AppRadioButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { FieldHelp } from '#/ui/sheets/FieldHelp';

type SexFieldProps = {
  /** Unknown: neither is marked. */
  sex: Sex | '' | null | undefined;
  onChange: (sex: Sex) => void;
  help?: string;
};

const sexes = { doe: 'Doe', buck: 'Buck' } as const;

/** Whether an animal is a doe or a buck. */
export function SexField({ sex, onChange, help }: SexFieldProps) {
  return (
    <View accessibilityLabel="Sex" role="radiogroup" style={styles.row}>
      <AppText style={styles.label}>Sex</AppText>
      {Boolean(help) && <FieldHelp grabBar text={help} title="Sex" />}
      <View style={styles.space} />
      {(['doe', 'buck'] as const).map((choice) => (
        <AppRadioButton
          key={choice}
          checked={sex === choice}
          label={sexes[choice]}
          size={24}
          onToggle={() => onChange(choice)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 60 },
  label: { fontSize: 16, color: palette.muted },
  space: { flex: 1 },
});
