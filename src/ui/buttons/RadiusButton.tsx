import { StyleSheet, type StyleProp, type TextStyle, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea, type TouchAreaProps } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';

type RadiusButtonProps = Omit<TouchAreaProps, 'children'> & {
  title: string;
  progressText?: string;
  /** While the owner leaves it out, the last value stays. */
  isProgress?: boolean;
  radius?: number;
  background?: string;
  height?: number;
  fontSize?: number;
  fontType?: string;
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A glyph before the title. */
  icon?: string;
  /** A chevron at that edge; the right one wins. */
  right?: boolean;
  left?: boolean;
};

/** The text button that most forms end with. It can't be pressed while it shows progress. */
export function RadiusButton(props: RadiusButtonProps) {
  const [isInProgress] = useDerivedState<RadiusButtonProps, boolean>(
    props,
    ({ isProgress }, held) => isProgress ?? held ?? false,
  );
  const {
    title,
    progressText,
    isProgress: _,
    disabled,
    radius = 50,
    background = palette.primary,
    height,
    fontSize,
    fontType,
    titleColor = 'white',
    titleStyle,
    icon,
    right = false,
    left = false,
    style,
    ...touch
  } = props;
  return (
    <TouchArea
      {...touch}
      aria-busy={isInProgress}
      disabled={isInProgress || disabled}
      // Rounded too, because a browser's focus ring follows these corners.
      style={[{ borderRadius: radius }, disabled && !isInProgress && styles.disabled, style]}
    >
      <View
        style={[
          styles.box,
          { borderRadius: radius, backgroundColor: background },
          height ? { height } : styles.free,
        ]}
      >
        {!!icon && !isInProgress && (
          <AppIcon color={titleColor} name={icon} size={fontSize ?? 16} style={styles.icon} />
        )}
        <AppText
          fontType={fontType}
          numberOfLines={2}
          style={[styles.label, titleStyle, { fontSize, color: titleColor }]}
        >
          {isInProgress ? (progressText ?? title) : title}
        </AppText>
        {(right || left) && (
          <AppIcon
            color={titleColor}
            name={right ? 'chevron-right' : 'chevron-left'}
            size={20}
            style={[styles.chevron, right ? { right: 10 } : { left: 10 }]}
          />
        )}
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    overflow: 'hidden',
  },
  free: { minHeight: 44 },
  disabled: { opacity: 0.6 },
  label: { textAlign: 'center' },
  icon: { marginRight: 8 },
  chevron: { position: 'absolute' },
});
