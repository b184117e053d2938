import { Path, Svg } from '#/images/Svg';

type SummaryIconProps = { color: string; size: number };

const drawing = (shape: string) =>
  function SummaryIcon({ color, size }: SummaryIconProps) {
    return (
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path d={shape} stroke={color} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2.2} />
      </Svg>
    );
  };

/** A rising line over its axes. */
export const KitsBornIcon = drawing('M3 3v18h18M7 15l4-5 4 3 6-8M16 5h5v5');

export const FinancesIcon = drawing(
  'M17 6.5c-.6-1.6-2.4-2.5-5-2.5-3 0-5 1.3-5 3.7C7 13 17 10.3 17 16c0 2.4-2 3.9-5 3.9-2.8 0-4.6-1.1-5.2-3M12 1.5v21',
);
