import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { CalendarIcon } from '#/images/icons/CalendarIcon';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { FieldError } from '#/ui/fields/FieldError';
import { useEntry } from '#/ui/fields/useEntry';
import { FieldHelp } from '#/ui/sheets/FieldHelp';

export type PickerButtonProps = {
  title?: string;
  value?: string;
  /** Stands before the value. */
  icon?: ReactNode;
  onPress?: () => void;
  /** The screen or sheet that it opens saves the value, so a new one is no unsaved change of the form. */
  savesItself?: boolean;
  isDisabled?: boolean;
  showArrow?: boolean;
  /** The arrow is another glyph, which points down. */
  downArrowIcon?: boolean;
  /** The arrow is turned down and stands lower. */
  downArrow?: boolean;
  showCalendar?: boolean;
  isError?: boolean;
  errorMessage?: string;
  hideBorder?: boolean;
  borderColor?: string;
  removeTopSpace?: boolean;
  /** The look of the newer forms: a bold caption that stands above the field. */
  isNew?: boolean;
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  infoview?: boolean;
  helperText?: string;
};

/** A form field that shows a chosen value and opens whatever chooses it. */
export function PickerButton({
  title,
  value,
  icon,
  onPress,
  savesItself = false,
  isDisabled = false,
  showArrow = true,
  downArrowIcon = false,
  downArrow = false,
  showCalendar = false,
  isError = false,
  errorMessage,
  hideBorder = false,
  borderColor = palette.line,
  removeTopSpace = false,
  isNew = false,
  titleColor = palette.fainter,
  titleStyle,
  style,
  containerStyle,
  infoview = false,
  helperText,
}: PickerButtonProps) {
  const titleFont = isNew ? ThemeConstants.HELVETICA_BOLD : undefined;
  const beginEntry = useEntry(value, title);
  const placeholderColor = isNew ? titleColor : palette.fainter;
  return (
    <View style={!removeTopSpace && styles.topSpace}>
      <View
        style={
          !hideBorder && [styles.underline, { borderBottomColor: isError ? palette.danger : borderColor }]
        }
      >
        <TouchArea
          disabled={isDisabled}
          style={[styles.field, containerStyle]}
          onPress={() => {
            Keyboard.dismiss();
            if (!savesItself) beginEntry();
            onPress?.();
          }}
        >
          <View style={styles.texts}>
            {value ? (
              <>
                {Boolean(title) && (
                  <AppText
                    fontType={titleFont}
                    numberOfLines={1}
                    style={[styles.caption, { color: titleColor }, isNew && styles.raised]}
                  >
                    {title}
                  </AppText>
                )}
                <View style={styles.line}>
                  {icon}
                  <AppText numberOfLines={1} style={[styles.value, style]}>
                    {value}
                  </AppText>
                </View>
              </>
            ) : (
              <AppText
                fontType={titleFont}
                numberOfLines={1}
                style={[styles.placeholder, titleStyle, { color: placeholderColor }]}
              >
                {title}
              </AppText>
            )}
          </View>
          {showArrow && !isDisabled && (
            <View style={[styles.glyph, infoview && styles.besideInfo, downArrow && styles.turned]}>
              <ChevronIcon direction={downArrowIcon ? 'down' : 'right'} />
            </View>
          )}
          {showCalendar && !isDisabled && (
            <View style={[styles.glyph, infoview && styles.besideInfo]}>
              <CalendarIcon />
            </View>
          )}
        </TouchArea>
        {infoview && <FieldHelp style={[styles.glyph, styles.info]} text={helperText} title={title} />}
      </View>
      {isError && !!errorMessage && <FieldError text={errorMessage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  topSpace: { marginTop: 8 },
  underline: { borderBottomWidth: 1 },
  // Texts and glyphs stand on one line, as high above the underline as those of a text field.
  field: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 44, paddingBottom: 6 },
  texts: { flex: 1 },
  glyph: { justifyContent: 'center', height: 20 },
  caption: { fontSize: 12 },
  raised: { marginTop: -18, marginBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flexShrink: 1, fontSize: 16, color: palette.text },
  placeholder: { marginTop: 8, fontSize: 16 },
  besideInfo: { marginHorizontal: 26 },
  turned: { top: 8, transform: [{ rotate: '90deg' }] },
  info: { position: 'absolute', right: 2, bottom: 6 },
});
