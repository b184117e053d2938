/*
 * Draws rows as slices around the centre of a square, with optional text on the larger ones. The
 * values become paths, text places and shares, which are matched with the rows by index, so both
 * lists must keep one order. Slices follow the order given; callers sort beforehand.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { ChartText } from './ChartText';
import { isLight } from './isLight';
import { pieSlices } from './pieSlices';
import type { ReportRow } from './ReportRow';

/**
 * Sorts a copy, because sort works in place and would reorder the caller's rows.
 */
export const largestFirst = (rows: readonly ReportRow[]) =>
  [...rows].sort((one, other) => other.value - one.value);

type PieProps = {
  rows: readonly ReportRow[];
  size: number;
  /** The text on a slice. */
  label?: (row: ReportRow) => string;
};

// On a thinner slice the text would lie over the next one; the legend has it too.
const leastShare = 0.09;

export function Pie({ rows, size, label }: PieProps) {
  // The radius leaves a small margin: a size of 400 gives 190 of the 200 from centre to edge.
  const places = pieSlices(
    rows.map(({ value }) => value),
    0.475 * size,
  );
  return (
    <View accessibilityLabel={rows.map(({ name }) => name).join(', ')} role="img">
      <Svg height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} width={size}>
        {places.map(({ path }, index) => !!path && <Path key={index} d={path} fill={rows[index]?.color} />)}
        {rows.map((row, index) => {
          const place = places[index];
          return (
            label &&
            place &&
            place.share >= leastShare && (
              <ChartText
                key={index}
                fill={isLight(row.color ?? '') ? '#212529' : 'white'}
                textAnchor="middle"
                x={place.x}
                y={place.y + 4}
              >
                {label(row)}
              </ChartText>
            )
          );
        })}
      </Svg>
    </View>
  );
}
