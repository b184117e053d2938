import type { StyleProp, TextStyle } from 'react-native';

import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FieldHelp } from '#/ui/sheets/FieldHelp';
import { BoxedField } from './BoxedField';
import type { FieldInputProps } from './FieldInput';
import { fieldStyles } from './fieldStyles';
import { FieldUnit } from './FieldUnit';
import { FloatingField } from './FloatingField';

export type AppTextInputProps = FieldInputProps & {
  /** Above the text; inside an empty box of one line. */
  label?: string;
  /** What is wrong with the text. Boxes have no place for it. */
  error?: string;
  disabled?: boolean;
  /** "light" stands on a dark background. */
  theme?: FieldTheme;
  fontType?: string;
  /** The look of the newer forms. */
  isNew?: boolean;
  titleColor?: string;
  labelFontSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  lineWidth?: number;
  isNewMultiline?: boolean;
  /** A box around the text. */
  bordeView?: boolean;
  /** The sign at the end of a box for money. */
  isCurrency?: string;
  /** What the figure is in, beside it. */
  unit?: string;
  infoview?: boolean;
  helperText?: string;
};

export type FieldTheme = 'dark' | 'light';

const colors = {
  dark: { tint: palette.fainter, textColor: palette.text },
  light: {
    tint: ThemeConstants.TEXT_INUPT_LIGHT_TINT,
    hintColor: ThemeConstants.TEXT_INUPT_LIGHT_TINT,
    textColor: ThemeConstants.TEXT_INUPT_LIGHT_TEXT,
  },
};

/** The text field of the app's forms, in one of five looks. Its owner holds the text. */
export function AppTextInput({
  theme = 'dark',
  isNew = false,
  titleColor = palette.text,
  labelFontSize = 11,
  lineWidth = 1,
  isNewMultiline = false,
  bordeView = false,
  isCurrency,
  unit,
  infoview = false,
  helperText,
  error,
  labelStyle,
  disabled = false,
  ...field
}: AppTextInputProps) {
  if (bordeView || (field.multiline && !isNew && !isNewMultiline)) {
    return (
      <BoxedField
        {...field}
        editable={field.editable !== false && !disabled}
        multiline={!bordeView}
        unit={bordeView ? unit || isCurrency : undefined}
      />
    );
  }

  const shared = {
    ...field,
    ...colors[theme],
    error,
    disabled,
    labelStyle,
    accessory: infoview ? (
      <FieldHelp style={fieldStyles.accessory} text={helperText} title={field.label} />
    ) : (
      !!unit && <FieldUnit figure={field.value} style={fieldStyles.unit} text={unit} />
    ),
  };
  if (isNew) {
    return (
      <FloatingField
        {...shared}
        fontSize={17}
        labelFontSize={labelFontSize}
        lineWidths={[0.3, 1, 0]}
        tint={titleColor}
      />
    );
  }
  return (
    <FloatingField
      {...shared}
      lineWidths={[lineWidth, 1, 1]}
      returnKeyType={field.multiline ? 'next' : field.returnKeyType}
    />
  );
}
