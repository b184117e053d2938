import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FieldError } from './FieldError';
import { FieldInput, type FieldInputProps } from './FieldInput';

export type FloatingFieldProps = FieldInputProps & {
  label?: string;
  error?: string;
  /** Stops the input and greys the field; `editable={false}` only stops the input. */
  disabled?: boolean;
  /** The colour of label and underline. */
  tint?: string;
  hintColor?: string;
  textColor?: string;
  fontType?: string;
  fontSize?: number;
  labelFontSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  /** The underline at rest, in use and disabled. */
  lineWidths?: readonly [number, number, number];
  /** What stands at the right end. */
  accessory?: ReactNode;
};

/** A text field whose label stands in the empty field and rises above the text. */
export function FloatingField({
  label,
  value = '',
  error,
  disabled = false,
  editable = true,
  tint = palette.fainter,
  hintColor = palette.muted,
  textColor = palette.text,
  fontType = ThemeConstants.HELVETICA_NORMAL,
  fontSize = 16,
  labelFontSize = 12,
  labelStyle,
  lineWidths = [1, 1, 1],
  accessory,
  placeholder,
  multiline = false,
  style,
  onFocus,
  onBlur,
  ...input
}: FloatingFieldProps) {
  const [isInUse, setInUse] = useState(false);
  const isRisen = isInUse || value !== '';
  const rise = useRise(isRisen);
  const color = error ? palette.danger : tint;
  const [atRest, inUse, whenDisabled] = lineWidths;
  const errorId = useId();
  // Has a screen reader read the error together with the field.
  const fault: object = error
    ? { accessibilityHint: error, 'aria-describedby': errorId, 'aria-invalid': true }
    : {};
  return (
    <View>
      <View style={[styles.field, disabled && styles.disabled]}>
        <FieldInput
          accessibilityLabel={label || placeholder}
          {...input}
          {...fault}
          aria-disabled={disabled}
          editable={editable && !disabled}
          multiline={multiline}
          placeholder={isRisen ? placeholder : undefined}
          placeholderTextColor={hintColor}
          style={[
            styles.input,
            multiline && [styles.lines, growing],
            { fontFamily: fontType, fontSize, color: textColor },
            style,
          ]}
          value={value}
          onBlur={(event) => {
            setInUse(false);
            onBlur?.(event);
          }}
          onFocus={(event) => {
            setInUse(true);
            onFocus?.(event);
          }}
        />
        {Boolean(label) && (
          <Animated.View
            aria-hidden
            pointerEvents="none"
            style={[
              styles.label,
              Boolean(accessory) && styles.besideAccessory,
              {
                transform: [
                  { translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [26, 12] }) },
                  {
                    scale: rise.interpolate({
                      inputRange: [0, 1],
                      outputRange: [1, labelFontSize / fontSize],
                    }),
                  },
                ],
              },
            ]}
          >
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY}
              numberOfLines={1}
              style={[{ fontSize, color }, labelStyle]}
            >
              {label}
            </AppText>
          </Animated.View>
        )}
        {accessory}
      </View>
      <View style={{ height: disabled ? whenDisabled : isInUse ? inUse : atRest, backgroundColor: color }} />
      <View aria-live="polite" id={errorId}>
        {!!error && <FieldError text={error} />}
      </View>
    </View>
  );
}

/** 1 while the label stands above the text, 0 while it stands in its place. */
function useRise(isRisen: boolean) {
  const [rise] = useState(() => new Animated.Value(isRisen ? 1 : 0));
  const drawn = useRef(isRisen);
  useEffect(() => {
    if (drawn.current === isRisen) return;
    drawn.current = isRisen;
    Animated.timing(rise, { toValue: isRisen ? 1 : 0, duration: 150, useNativeDriver: !isBrowser }).start();
  }, [isRisen, rise]);
  return rise;
}

// Makes the field grow with its text, as phones do by themselves.
const growing: object | false = isBrowser && { fieldSizing: 'content' };

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
  input: { flex: 1, height: 52, paddingTop: 24, paddingBottom: 2, textAlignVertical: 'center' },
  lines: { height: 'auto', minHeight: 96, paddingTop: 27, paddingBottom: 6, textAlignVertical: 'top' },
  label: { position: 'absolute', top: 0, left: 0, right: 0, transformOrigin: 'top left' },
  // A long label ends where the glyph begins, which stands at the end of a wider touch area.
  besideAccessory: { right: 16 },
});
