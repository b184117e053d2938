import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { useEntry } from '#/ui/fields/useEntry';

type AppRadioButtonProps = {
  checked?: boolean;
  /** Gets the opposite of the last state: false for a checked button. A group goes by which one was pressed. */
  onToggle?: (checked: boolean) => void;
  color?: string;
  checkedColor?: string;
  size?: number;
  /** A caption to the left of the ring. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The dot follows `checked` alone: a press changes nothing until the owner passes another value. */
export function AppRadioButton(props: AppRadioButtonProps) {
  const { checked = false, onToggle, label, labelStyle, size = 20, style } = props;
  const { color = palette.accent, checkedColor = palette.accent } = props;
  const [held, setHeld] = useDerivedState(props, (passed) => passed.checked ?? false);
  const beginEntry = useEntry(checked);
  return (
    <TouchArea
      accessibilityLabel={label}
      activeOpacity={0.8}
      aria-checked={checked}
      role="radio"
      style={styles.row}
      onPress={() => {
        beginEntry();
        setHeld(!held);
        onToggle?.(!held);
      }}
    >
      {Boolean(label) && <AppText style={[styles.caption, labelStyle]}>{label}</AppText>}
      <View
        style={[
          styles.ring,
          { width: size, height: size, borderRadius: size / 2, borderColor: color },
          style,
        ]}
      >
        {checked && (
          <View
            style={{
              width: size / 2,
              height: size / 2,
              borderRadius: size / 4,
              backgroundColor: checkedColor,
            }}
          />
        )}
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  caption: { marginHorizontal: 10, fontSize: 16, color: palette.text },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
