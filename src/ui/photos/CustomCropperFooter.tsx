import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type CustomCropperFooterProps = { onCancel: () => void; onRotate: () => void; onDone: () => void };

export function CustomCropperFooter({ onCancel, onRotate, onDone }: CustomCropperFooterProps) {
  return (
    <View style={styles.footer}>
      <TouchArea style={styles.button} onPress={onCancel}>
        <AppText style={styles.text}>CANCEL</AppText>
      </TouchArea>
      <TouchArea accessibilityLabel="Rotate" style={styles.button} onPress={onRotate}>
        <AppIcon color={palette.white} name="undo" size={20} />
      </TouchArea>
      <TouchArea style={styles.button} onPress={onDone}>
        <AppText style={styles.text}>DONE</AppText>
      </TouchArea>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, height: 56 },
  text: { fontSize: 16, color: palette.white },
});
