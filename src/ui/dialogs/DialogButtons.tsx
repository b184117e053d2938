import { Keyboard, StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type DialogButton = {
  title: string;
  color?: string;
  isBold?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
};

type DialogButtonsProps = { buttons: DialogButton[]; height: number; activeOpacity?: number };

/** Text buttons along the foot of a dialog, in equal shares. They close the keyboard first. */
export function DialogButtons({ buttons, height, activeOpacity }: DialogButtonsProps) {
  return (
    <View style={[styles.row, { height }]}>
      {buttons.map(({ title, color, isBold = false, isDisabled = false, onPress }, index) => (
        <TouchArea
          key={index}
          accessibilityLabel={title}
          activeOpacity={activeOpacity}
          disabled={isDisabled}
          style={[styles.button, index > 0 && styles.parted]}
          onPress={() => {
            Keyboard.dismiss();
            onPress?.();
          }}
        >
          <AppText
            fontType={isBold ? ThemeConstants.HELVETICA_BOLD : undefined}
            numberOfLines={2}
            style={[styles.label, { color }, isDisabled && styles.disabled]}
          >
            {title}
          </AppText>
        </TouchArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: palette.line },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  parted: { borderLeftWidth: 1, borderLeftColor: palette.line },
  label: { fontSize: 15, textAlign: 'center' },
  disabled: { opacity: 0.6 },
});
