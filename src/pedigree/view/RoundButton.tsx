import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type RoundButtonProps = {
  icon: string;
  label: string;
  onPress: () => void;
  /** Takes the icon's place while the button can't be pressed. */
  progress?: ReactNode;
};

/** A button of the pedigree's toolbar. */
export function RoundButton({ icon, label, onPress, progress }: RoundButtonProps) {
  return (
    <TouchArea
      accessibilityLabel={label}
      disabled={Boolean(progress)}
      style={styles.button}
      onPress={onPress}
    >
      {progress || <AppIcon color="#727272" name={icon} size={18} />}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: '#d3d3d3',
    borderRadius: 20,
    backgroundColor: palette.white,
  },
});
