import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

type GradientViewProps = { colors: readonly string[]; locations?: readonly number[]; children: ReactNode };

/** A browser draws it by itself. The library would measure the view first, and draw it twice. */
export function GradientView({ colors, locations, children }: GradientViewProps) {
  const stops = colors.map((color, index) =>
    locations?.[index] === undefined ? color : `${color} ${100 * locations[index]}%`,
  );
  // Only browsers have this style.
  const background = { backgroundImage: `linear-gradient(${stops.join()})` } as ViewStyle;
  return <View style={background}>{children}</View>;
}
