import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type UnitTextProps = {
  /** Numbers with their units, such as "5 lbs 3 oz". */
  text?: string | null;
  color?: string;
  size?: number;
  unitSize?: number;
};

/**
 * Large numbers with small units; two dashes where there is nothing to show. Where there is no room, ounces go below
 * their pounds: a weight that is cut off is another weight.
 */
export function UnitText({ text, color = palette.text, size = 20, unitSize = 14 }: UnitTextProps) {
  const whole = text?.replace(/(\d) (?=[a-z])/gi, '$1\u00a0');
  const runs = whole?.match(/[a-z]+|[^a-z]+/gi) ?? ['--'];
  return (
    <AppText
      fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
      numberOfLines={2}
      style={{ fontSize: size, color, textAlign: 'center' }}
    >
      {runs.map((run, index) => (
        <AppText
          key={index}
          fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
          style={{ fontSize: Number.isNaN(Number(run)) && text ? unitSize : size }}
        >
          {run}
        </AppText>
      ))}
    </AppText>
  );
}
