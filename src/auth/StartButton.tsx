import { StyleSheet } from 'react-native';

import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type StartButtonProps = { title: string; isSecond?: boolean; onPress: () => void };

/** A button over the start picture: the first choice stands out, the second is an outline. */
export function StartButton({ isSecond = false, ...button }: StartButtonProps) {
  return (
    <RadiusButton
      {...button}
      background={isSecond ? 'transparent' : ThemeConstants.WHITE_COLOR}
      fontSize={17}
      fontType={ThemeConstants.HELVETICA_BOLD}
      height={isSecond ? 50 : 52}
      style={isSecond && styles.outline}
      titleColor={isSecond ? ThemeConstants.WHITE_COLOR : ThemeConstants.PRIMARY_GREEN}
    />
  );
}

const styles = StyleSheet.create({
  outline: { borderWidth: 1, borderRadius: 50, borderColor: ThemeConstants.WHITE_COLOR },
});
