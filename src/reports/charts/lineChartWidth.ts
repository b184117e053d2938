import type { ProductionSeries } from './ProductionChartData';

// What two neighbouring points need to be touched one by one.
const pointWidth = 24;

/** As wide as the window, and wider where its points need it: up to seven tenths of the longer side. */
export function lineChartWidth(
  series: readonly ProductionSeries[],
  window: { width: number; height: number },
) {
  const ages = new Set(series.flatMap(({ values }) => values.map(({ x }) => x)));
  const whole = Math.min(window.width - 40, 700);
  return Math.max(whole, Math.min(pointWidth * ages.size, 0.7 * Math.max(window.width, window.height)));
}
