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

/** Large numbers with small units; two dashes where there is nothing to show. */
export function UnitText({ text, color = palette.text, size = 20, unitSize = 14 }: UnitTextProps) {
  const runs = text?.match(/[a-z]+|[^a-z]+/gi) ?? ['--'];
  return (
    <AppText
      fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
      numberOfLines={1}
      style={{ fontSize: size, color }}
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
