import { StyleSheet } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type StartButtonProps = { title: string; isSecond?: boolean; onPress: () => void };

/** A button over the start picture: the first choice stands out, the second is an outline. */
export function StartButton({ title, isSecond = false, onPress }: StartButtonProps) {
  return (
    <TouchArea style={[styles.button, isSecond ? styles.second : styles.first]} onPress={onPress}>
      <AppText
        fontType={ThemeConstants.HELVETICA_BOLD}
        numberOfLines={2}
        style={[styles.title, isSecond && styles.secondTitle]}
      >
        {title}
      </AppText>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  button: { height: 52, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 50 },
  first: { backgroundColor: palette.white },
  second: { borderWidth: 1, borderColor: palette.white },
  title: { fontSize: 17, textAlign: 'center', color: palette.primary },
  secondTitle: { color: palette.white },
});
