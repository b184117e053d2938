import type { ReactNode } from 'react';

type GradientViewProps = { colors: readonly string[]; locations?: readonly number[]; children: ReactNode };

/** A CSS gradient. The library used on phones would measure the view first, and draw it twice. */
export function GradientView({ colors, locations, children }: GradientViewProps) {
  const stops = colors.map((color, index) =>
    locations?.[index] === undefined ? color : `${color} ${100 * locations[index]}%`,
  );
  return <div style={{ backgroundImage: `linear-gradient(${stops.join()})` }}>{children}</div>;
}
