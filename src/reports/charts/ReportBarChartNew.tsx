/*
 * Turns report rows into a bar chart that scrolls sideways. The rows are sorted first; from them
 * come the width, the scale, the ticks and the room for the axis, and each row gets an equal band
 * of what is left. LongDrawing calls the draw function with the bounds of one piece at a time, and
 * rows well outside those bounds are skipped. In the stacked chart a lower part shifts the rest of
 * the bar up.
 */
import { useWindowDimensions, View } from 'react-native';
import { G, Line, Rect } from 'react-native-svg';

import { ReportTypes } from '#/core/enums/statistics';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { palette } from '#/ui/core/palette';

import { axisRoom } from './axisRoom';
import { barOrder, chartWidth, shortName, valuesWidth } from './barPlan';
import { ChartStrip } from './ChartStrip';
import { ChartText } from './ChartText';
import { LongDrawing } from './LongDrawing';
import { NoChart } from './NoChart';
import type { ReportRow } from './ReportRow';
import { largest, scale, ticksTo } from './scale';
import { storedWeightUnit } from './storedWeightUnit';

type ReportBarChartNewProps = {
  data?: ReportRow[];
  type: ReportTypes;
  /** Of the chart with more than three bars; 1000 without it. */
  width?: number;
};

const [green, red] = ['#90CBA8', '#eba7a1'];
const colors: Partial<Record<ReportTypes, string>> = {
  [ReportTypes.SurvivalRates]: green,
  [ReportTypes.BuckMisses]: '#92DEF6',
};

/** What the scale counts, where its figures need a unit. */
const units: Partial<Record<ReportTypes, () => string>> = {
  [ReportTypes.KitWeight]: storedWeightUnit,
  [ReportTypes.DoeCosts]: GetGlobalCurrency,
  [ReportTypes.SurvivalRates]: () => '%',
};

const margin = { right: 10, top: 26 };

/** One bar for each row, the highest first. Live kits stand on the dead ones. */
export function ReportBarChartNew({ data = [], type, width: asked }: ReportBarChartNewProps) {
  const window = useWindowDimensions();
  // This return has to stay below the hook above, so that the hook runs whether or not there are
  // rows.
  if (!data.length) return <NoChart />;

  const isStacked = type === ReportTypes.LiveAndDiedKits;
  // A type without an entry in the table gets red bars.
  const color = colors[type] ?? red;
  const unit = units[type]?.();
  const rows = barOrder(data);
  // A stacked row counts as two bars, so two such rows make 4, which is enough for the wide chart
  // with upright names.
  const bars = isStacked ? 2 * rows.length : rows.length;
  const width = Math.max(chartWidth(bars, window.width, asked), valuesWidth(rows));
  const isUpright = bars > 3;
  // The height kept below the bars: upright names need far more of it than level ones.
  const names = isUpright ? 124 : 32;
  const bottom = window.height / 2;

  const lowerOf = (row: ReportRow) => (isStacked ? (row.value1 ?? 0) : 0);
  const highest = largest(rows.map((row) => row.value + lowerOf(row)));
  // Who loses weight has a negative growth rate, and a bar that hangs from the zero line.
  const lowest = 0 - largest(rows.map((row) => -row.value));
  // The lowest value lies at the bottom and the highest at the top margin, so the zero line moves
  // up as soon as a value is negative.
  const yOf = scale(highest, bottom, margin.top, lowest);
  // There is no half of a kit, nor of a missed breeding.
  const isCounted = rows.every(({ value }) => Number.isInteger(value));
  // A least step of 1 keeps fractions off the axis when all values are whole.
  const ticks = ticksTo(highest, isStacked ? 6 : 10, isCounted ? 1 : 0, lowest);
  const axis = axisRoom(ticks, 8, 44);
  // Ten rows on a width of 1000 with 44 for the axis get (1000 - 44 - 10) / 10 = 94.6 each, of
  // which a fifth is gap.
  const band = (width - axis - margin.right) / rows.length;
  const gap = rows.length > 1 ? 0.2 * band : 0;

  return (
    <View accessibilityLabel={rows.map((row) => spoken(row, isStacked)).join(', ')} role="img">
      <ChartStrip>
        <LongDrawing height={bottom + names} width={width}>
          {(from, to) => (
            <>
              {!!unit && (
                <ChartText textAnchor="end" x={axis - 8} y={12}>
                  {unit}
                </ChartText>
              )}
              {ticks.map((tick) => (
                <G key={tick}>
                  <Line stroke="#0001" x1={axis} x2={width} y1={yOf(tick)} y2={yOf(tick)} />
                  <ChartText textAnchor="end" x={axis - 8} y={yOf(tick) + 4}>
                    {tick}
                  </ChartText>
                </G>
              ))}
              {rows.map((row, index) => {
                const left = axis + index * band + gap / 2;
                const middle = axis + (index + 0.5) * band;
                // A bar or its texts can cross the border between two pieces, so each piece also
                // draws rows whose middle is up to one band outside it. Without that, they would
                // be cut at the border.
                if (middle < from - band || middle > to + band) return null;
                const lower = lowerOf(row);
                // Pixels count downwards, so the top is the smaller number. For a value of -2 the
                // top is the zero line and the foot lies below it, which keeps the height
                // positive.
                const [top, foot] = [
                  yOf(lower + Math.max(row.value, 0)),
                  yOf(lower + Math.min(row.value, 0)),
                ];
                // The value is written inside the bar only if the bar is over 20 pixels tall and
                // reaches about three quarters of the highest: 75.2 or more where that is 100.
                // Otherwise it stands above the bar.
                const hasRoom = lower + row.value >= highest / 1.33 && foot - top > 20;
                const bar = { x: left, width: band - gap, strokeWidth: 0.5 };
                // The added 99 is the alpha part of a hex colour, about 60% opaque, so this takes
                // only colours of six hex digits.
                const paint = (of: string) => ({ fill: `${of}99`, stroke: `${of}99` });
                return (
                  <G key={`${index} ${row.id}`}>
                    {lower > 0 && <Rect {...bar} {...paint(red)} height={bottom - foot} y={foot} />}
                    <Rect {...bar} {...paint(isStacked ? green : color)} height={foot - top} y={top} />
                    <ChartText fontSize={10} textAnchor="middle" x={middle} y={top + (hasRoom ? 15 : -10)}>
                      {row.value}
                    </ChartText>
                    <Name at={[middle, bottom + 10]} isCentred={rows.length <= 6} isUpright={isUpright}>
                      {shortName(row.name)}
                    </Name>
                  </G>
                );
              })}
            </>
          )}
        </LongDrawing>
      </ChartStrip>
    </View>
  );
}

const spoken = ({ name, value, value1 }: ReportRow, isStacked: boolean) =>
  isStacked ? `${name} ${value} live, ${value1 ?? 0} dead` : `${name} ${value}`;

type NameProps = { children: string; at: [x: number, y: number]; isUpright: boolean; isCentred: boolean };

function Name({ children, at: [x, top], isUpright, isCentred }: NameProps) {
  const fill = palette.text;
  if (!isUpright) {
    return (
      <ChartText fill={fill} textAnchor="middle" x={x} y={top + 10}>
        {children}
      </ChartText>
    );
  }
  // The text is turned about this point and reads upwards. Centred names have their middle 52
  // below the top; the others end at the top and hang down from it, whatever their length.
  const y = isCentred ? top + 52 : top;
  return (
    <ChartText
      fill={fill}
      textAnchor={isCentred ? 'middle' : 'end'}
      transform={`rotate(-90 ${x} ${y})`}
      x={x}
      y={y + 4}
    >
      {children}
    </ChartText>
  );
}
