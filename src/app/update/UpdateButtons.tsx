/*
 * Lays out the one or two answers of the update card in a row. The button for later is drawn only
 * when `onLater` is given, so the caller decides by leaving it out.
 */
import { StyleSheet, View } from 'react-native';

import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { palette } from '#/ui/core/palette';

type UpdateButtonsProps = {
  laterText: string;
  nowText: string;
  onLater?: () => void;
  onNow: () => void;
};

export function UpdateButtons({ laterText, nowText, onLater, onNow }: UpdateButtonsProps) {
  return (
    <View style={styles.row}>
      {onLater && (
        <View style={styles.button}>
          <RadiusButton
            background={palette.ground}
            fontSize={16}
            height={48}
            title={laterText}
            titleColor={palette.softText}
            onPress={onLater}
          />
        </View>
      )}
      <View style={styles.button}>
        <RadiusButton fontSize={16} height={48} title={nowText} onPress={onNow} />
      </View>
    </View>
  );
}

/**
 * With `flex: 1` two buttons share the row equally, and a single one takes its whole width.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
