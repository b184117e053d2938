/*
 * Draws weight-by-age series as lines with dots, two axes with figures, and a bubble at a touched
 * point. Ages and weights become pixel places once per render, and the lines, the dots and the
 * search for the nearest point all use those same places. The axes lie in a still layer, while
 * lines and dots lie in one that grows from the bottom axis. Only the touch position is state; the
 * marked point is worked out anew on each render.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

import { axisRoom } from './axisRoom';
import { ChartText } from './ChartText';
import { dotsPath, linePath, nearestPlace } from './linePath';
import type { ProductionSeries } from './ProductionChartData';
import { Rising } from './Rising';
import { largest, scale, ticksTo } from './scale';

type LineChartProps = { series: readonly ProductionSeries[]; width: number; height: number };

/**
 * There is no left margin here, since it depends on how long the weight figures are.
 */
const margin = { right: 20, top: 34, bottom: 26 };

/** Lines over an axis of whole days. A touch shows the value of the nearest point. */
export function LineChart({ series, width, height }: LineChartProps) {
  const [touched, setTouched] = useState<{ x: number; y: number } | null>(null);
  const points = series.flatMap(({ values }) => values);
  // A largest age of 0 becomes 1, so that the axis still has a length to divide.
  const days = largest(points.map(({ x }) => x)) || 1;
  // Ticks are asked for up to a tenth above the heaviest point: 22 for a weight of 20.
  const weights = ticksTo(1.1 * largest(points.map(({ y }) => y)) || 1, 6);
  // The last tick may stop short of the bound asked for, so the scale ends at the higher of that
  // tick and the heaviest point. Neither can then land above the top margin.
  const heaviest = Math.max(largest(points.map(({ y }) => y)), weights.at(-1) ?? 1);
  const left = axisRoom(weights, 14, 48);
  const [bottom, right] = [height - margin.bottom, width - margin.right];
  const xOf = scale(days, left, right);
  const yOf = scale(heaviest, bottom, margin.top);
  // Each place keeps its point, so that the bubble can show the weight of the place that was
  // found.
  const lines = series.map(({ values, color }) => ({
    color,
    places: values.map((point) => ({ x: xOf(point.x), y: yOf(point.y), point })),
  }));
  // The search may find nothing near enough and give null; then no bubble is drawn.
  const marked =
    touched &&
    nearestPlace(
      lines.flatMap(({ places }) => places),
      touched,
    );

  // The location is relative to the view that was touched. The layers inside take no touches, so
  // it is measured from the corner of the whole chart, like the places.
  const mark = ({ nativeEvent }: GestureResponderEvent) =>
    setTouched({ x: nativeEvent.locationX, y: nativeEvent.locationY });

  return (
    <View
      accessibilityLabel={`Weight by age, ${series.length} ${series.length === 1 ? 'line' : 'lines'}`}
      role="img"
      style={{ width, height }}
      onResponderRelease={mark}
      onStartShouldSetResponder={() => true}
    >
      <Svg height={height} pointerEvents="none" style={styles.layer} width={width}>
        {weights.map((weight) => (
          <ChartText key={weight} fill="gray" textAnchor="end" x={left - 14} y={yOf(weight) + 4}>
            {weight}
          </ChartText>
        ))}
        {ticksTo(days, width / 70, 1).map((day) => (
          <ChartText key={day} fill="gray" textAnchor="middle" x={xOf(day)} y={height - 6}>
            {day}
          </ChartText>
        ))}
        <Line stroke="gray" x1={left} x2={left} y1={margin.top} y2={bottom} />
        <Line stroke="gray" x1={left} x2={right} y1={bottom} y2={bottom} />
      </Svg>
      <Rising from={bottom} style={styles.layer}>
        <Svg height={height} width={width}>
          {lines.map(({ color, places }, index) => (
            <Path key={index} d={linePath(places)} fill="none" stroke={color} strokeWidth={0.5} />
          ))}
          {lines.map(({ color, places }, index) => (
            <Path key={index} d={dotsPath(places, 5.5)} fill={palette.white} stroke={color} strokeWidth={3} />
          ))}
        </Svg>
      </Rising>
      {marked && (
        <View
          pointerEvents="none"
          style={[
            styles.bubble,
            { left: Math.min(marked.x, width - bubbleWidth / 2) - bubbleWidth / 2, top: marked.y - 34 },
          ]}
        >
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.value}>
            {marked.point.y.toFixed(2)}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * Sets both the style and the position, which keeps the bubble inside the right edge: on a chart
 * 300 wide, a point at 290 gets a bubble from 240 to 300.
 */
const bubbleWidth = 60;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
  bubble: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: bubbleWidth,
    height: 24,
    borderRadius: 5,
    backgroundColor: palette.black,
  },
  value: { fontSize: 13, color: palette.white },
});
