import { StyleSheet, View } from 'react-native';

import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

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
            background={ThemeConstants.NEW_BACKGROUND_COLOR}
            fontSize={16}
            height={48}
            title={laterText}
            titleColor={ThemeConstants.FONT_NEW_COLOR}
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

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
