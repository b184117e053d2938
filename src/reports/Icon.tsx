/*
 * Draws a report's icon as an SVG path of lines. The report's type picks the path and the default
 * size, each with a fallback, so a type missing from either table still gives an icon. The drawing
 * is hidden from screen readers, so the text beside it has to name the report.
 */
import Svg, { Path } from 'react-native-svg';

import { ReportTypes } from '#/core/enums/statistics';

/**
 * Serves twice: as the drawing for gestation days and as the fallback for a type without one.
 */
const gestation =
  'M12 20.5C6 16 3 13 3 9a4.6 4.6 0 0 1 9-1.5A4.6 4.6 0 0 1 21 9c0 4-3 7-9 11.5zM8 11.5h2l2-3 2 5 1-2h1.5';

/** On a square of 24, as lines. */
const drawings: Partial<Record<ReportTypes, string>> = {
  [ReportTypes.Production]: 'M3.5 3.5v17h17M7 16l4-6 4 3.5L20 6',
  [ReportTypes.GestationDays]: gestation,
  [ReportTypes.DoeMisses]:
    'M12 14a5.5 5.5 0 1 0 0-11 5.5 5.5 0 0 0 0 11zM12 14v7.5M8.5 18h7M10 6.5l4 4M14 6.5l-4 4',
  [ReportTypes.BuckMisses]:
    'M10 20.5a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13zM14.8 9.2 21 3M15.5 3H21v5.5M8 12l4 4M12 12l-4 4',
  [ReportTypes.LitterSize]: 'M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM13.5 13.5H20V20h-6.5z',
  [ReportTypes.DoeCosts]:
    'M12 21.5a9.5 9.5 0 1 0 0-19 9.5 9.5 0 0 0 0 19zM15 9c-.4-1-1.5-1.6-3-1.6-1.8 0-3 .8-3 2.2 0 3.2 6.2 1.6 6.2 4.8 0 1.4-1.3 2.3-3.2 2.3-1.7 0-2.8-.7-3.2-1.800M12 5.500v13',
  [ReportTypes.SurvivalRates]:
    'M12 2.5 20 5.500v6c0 5-3.5 8.2-8 10-4.5-1.8-8-5-8-10v-6zM8.5 12l2.5 2.5 4.5-5',
  [ReportTypes.LiveAndDiedKits]: 'M4 20.500V9h5v11.500M4 14.500h5M15 20.500V4h5v16.500M15 12h5M2.5 20.500h19',
  [ReportTypes.KitWeight]: 'M5.5 9h13l2.5 11.500H3zM12 9a3 3 0 1 0 0-6 3 3 0 0 0 0 6zM12 17l2-4',
  [ReportTypes.GrowthRate]: 'M3 17.500l6-6 4 4 8-9M15.5 6.500H21V12',
  [ReportTypes.CauseOfDeath]: 'M5.5 21V10a6.5 6.5 0 0 1 13 0v11M3 21h18M12 8v7M9.5 10.500h5',
  [ReportTypes.MeatProduced]: 'M12 3a9 9 0 1 0 9 9h-9zM15.5 3.500A8 8 0 0 1 20.5 8.500h-5z',
  [ReportTypes.ButcherAge]: 'M12 21.500a9.5 9.5 0 1 0 0-19 9.5 9.5 0 0 0 0 19zM12 6.500V12l4 2.5',
  [ReportTypes.BreederMortality]: 'M5.5 21V10a6.5 6.5 0 0 1 13 0v11M3 21h18M9 11h6M9 15h6',
  [ReportTypes.KitMortality]: 'M8 21v-6a4 4 0 0 1 8 0v6M4.5 21h15M12 3v4M10 5h4',
  [ReportTypes.InactiveBreeders]: 'M20.5 14A8.5 8.5 0 1 1 10 3.5 7 7 0 0 0 20.5 14zM15 4h5l-5 5.500h5',
};

/**
 * Width and height in place of the usual 22, unless the caller gives its own.
 */
const sizes: Partial<Record<ReportTypes, number>> = {
  [ReportTypes.DoeMisses]: 30,
  [ReportTypes.BuckMisses]: 30,
  [ReportTypes.KitWeight]: 28,
  [ReportTypes.GrowthRate]: 28,
  [ReportTypes.MeatProduced]: 30,
};

/**
 * `fill` colours the lines, not an area. A lone `width` or `height` leaves the other at the type's
 * default: a `KitWeight` icon with only `width` 20 gets a box of 20 by 28.
 */
type IconProps = { type: ReportTypes; width?: number; height?: number; fill?: string };

/** What a report is about, as a drawing. */
export function Icon({ type, width, height, fill = 'white' }: IconProps) {
  const size = sizes[type] ?? 22;
  // The stroke's width counts in units of the view box and scales with the icon: at size 20 the
  // lines are 1.8 × 20 / 24 = 1.5 thick.
  return (
    <Svg aria-hidden fill="none" height={height ?? size} viewBox="0 0 24 24" width={width ?? size}>
      <Path
        d={drawings[type] ?? gestation}
        stroke={fill}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={1.8}
      />
    </Svg>
  );
}
