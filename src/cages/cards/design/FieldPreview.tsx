import { StyleSheet } from 'react-native';

import { FontSizes } from '#/core/enums/cageCards';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { fieldName, freeTextOf, isFreeText } from './cardFields';
import type { HeadLook } from './CardLayout';

type FieldPreviewProps = {
  value?: string;
  /** What the sample record has in the field. */
  sample: string;
  /** Only the places of the card's head have it. */
  head?: HeadLook;
};

const fontSizes = { [FontSizes.Small]: 14, [FontSizes.Medium]: 17, [FontSizes.Large]: 18 };

/** One place of the card as it will be printed. */
export function FieldPreview({ value = '', sample, head }: FieldPreviewProps) {
  const isOwnText = isFreeText(value);
  return (
    <AppText
      numberOfLines={1}
      style={[
        styles.line,
        head && { fontSize: fontSizes[head.fontSize] },
        head?.textCenter && styles.centered,
      ]}
    >
      {!head && !isOwnText && sample !== '' && (
        <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{`${fieldName(value)}: `}</AppText>
      )}
      {isOwnText ? freeTextOf(value) : sample}
    </AppText>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 30, fontSize: 14, lineHeight: 30, color: palette.text },
  centered: { textAlign: 'center' },
});
