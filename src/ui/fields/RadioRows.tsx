import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { ToggleOptionRow } from './ToggleOptionRow';
import { useEntry } from './useEntry';

type RadioRowsProps<Value> = {
  /** What is to be chosen; stands above the rows unless they speak for themselves. */
  label: string;
  hidesLabel?: boolean;
  options: readonly { value: Value; title: string }[];
  value: Value;
  onChange: (value: Value) => void;
};

/** The few choices of a form in full view, a row each. */
export function RadioRows<Value extends string | boolean>({
  label,
  hidesLabel = false,
  options,
  value: chosen,
  onChange,
}: RadioRowsProps<Value>) {
  const beginEntry = useEntry(chosen);
  return (
    <View accessibilityLabel={label} role="radiogroup" style={styles.group}>
      {!hidesLabel && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.label}>
          {label}
        </AppText>
      )}
      {options.map(({ value, title }) => (
        <ToggleOptionRow
          key={String(value)}
          isActive={value === chosen}
          title={title}
          updateToggle={() => {
            beginEntry();
            onChange(value);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 16 },
  label: { marginBottom: 4, fontSize: 17, lineHeight: 22, color: palette.text },
});
