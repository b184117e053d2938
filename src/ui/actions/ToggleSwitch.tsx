/*
 * Draws a sliding switch that moves at once when touched, before its owner answers. `isOn` is
 * state derived from the props: a press flips it and reports the new value, and the next props
 * from the owner replace it. Each change of `isOn` swaps the colour and the text directly, while
 * an effect slides the knob to its new end.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { isAndroid, isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { useEntry } from '#/ui/fields/useEntry';

export type ToggleSwitchProps = {
  isOn?: boolean;
  onToggle?: (isOn: boolean) => void;
  onColor?: string;
  offColor?: string;
  /** Only the first value counts. */
  size?: 'small' | 'medium' | 'large';
  /** A caption to the left of the switch. */
  label?: string;
  /** What a screen reader calls a switch whose caption stands elsewhere. */
  accessibilityLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Texts inside the track. */
  onLabel?: string;
  offLabel?: string;
  backLabelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * `travel` is how far the knob moves from its 2 point margin. For medium, 2 + 46 + 25 = 73 of 75
 * points, which leaves 2 at the right. A changed width or knob needs another `travel`.
 */
const sizes = {
  small: { width: 50, height: 20, knob: 15, travel: 28 },
  medium: { width: 75, height: 30, knob: 25, travel: 46 },
  large: { width: 100, height: 40, knob: 30, travel: 62 },
};

export function ToggleSwitch(props: ToggleSwitchProps) {
  // Derived from the whole props object, so a render by the owner brings its value back even if
  // `isOn` is the same as before. An owner that refuses a change thus undoes the touch.
  const [isOn, setOn] = useDerivedState(props, (passed) => passed.isOn ?? false);
  const beginEntry = useEntry(isOn);
  const [{ width, height, knob, travel }] = useState(() => sizes[props.size ?? 'medium']);
  // Starts at the end that fits the first value, so a switch that is on does not slide when it
  // appears. State keeps the same animated value over all renders.
  const [offset] = useState(() => new Animated.Value(isOn ? travel : 0));
  const { onToggle, label, labelStyle, onLabel, offLabel, backLabelStyle, containerStyle } = props;
  const { onColor = palette.primary, offColor = palette.unsexed } = props;
  const text = isOn ? onLabel : offLabel;

  useEffect(() => {
    const motion = Animated.timing(offset, {
      toValue: isOn ? travel : 0,
      duration: isAndroid ? 25 : 100,
      useNativeDriver: !isBrowser,
    });
    motion.start();
    // Stops a slide that is still running when the switch is turned again or removed, so two never
    // drive the same offset.
    return () => motion.stop();
  }, [isOn, offset, travel]);

  return (
    <View style={[styles.row, containerStyle]}>
      {Boolean(label) && <AppText style={[styles.caption, labelStyle]}>{label}</AppText>}
      <TouchArea
        accessibilityLabel={props.accessibilityLabel ?? label ?? text}
        activeOpacity={0.8}
        aria-checked={isOn}
        role="switch"
        style={[styles.track, { width, height, backgroundColor: isOn ? onColor : offColor }]}
        onPress={() => {
          beginEntry();
          // Both calls use the `isOn` of this render, so the owner is told just what the switch
          // now shows.
          setOn(!isOn);
          onToggle?.(!isOn);
        }}
      >
        {Boolean(text) && (
          <AppText
            numberOfLines={1}
            style={[styles.text, isOn ? styles.onText : styles.offText, backLabelStyle]}
          >
            {text}
          </AppText>
        )}
        <Animated.View
          style={[
            styles.knob,
            { width: knob, height: knob, borderRadius: knob / 2, transform: [{ translateX: offset }] },
          ]}
        />
      </TouchArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  caption: { marginHorizontal: 10, fontSize: 16, color: palette.text },
  track: { justifyContent: 'center', borderRadius: 20 },
  text: { position: 'absolute', fontSize: 13, color: palette.white },
  onText: { left: 10 },
  offText: { right: 10 },
  knob: { marginLeft: 2, backgroundColor: palette.white },
});
