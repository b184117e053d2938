/*
 * Draws SVG text with shared defaults; the props are spread last, so a caller's fill, font or size
 * replaces them.
 */
import { Text, type TextProps } from 'react-native-svg';

import { isBrowser } from '#/platform/device';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

const font = ThemeConstants.SF_PRO_DISPLAY_MEDIUM;

/** A text within a drawing. */
export function ChartText(props: TextProps) {
  return (
    <Text fill="#212529" fontFamily={isBrowser ? `${font}, sans-serif` : font} fontSize={12} {...props} />
  );
}
