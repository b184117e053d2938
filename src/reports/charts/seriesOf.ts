/*
 * Turns a choice into the lines to draw: the shared list whole, that list narrowed to one doe, or
 * a single line built from the litter production data.
 */
import { chartWeight } from './chartWeight';
import type { ProductionChartData, ProductionSeries } from './ProductionChartData';
import { randomColor } from './randomColor';

/** The choice of all lines. */
export const everything = -1;

/** The lines that a choice leaves in the chart. */
export function seriesOf(data: ProductionChartData, chosen: number | string): ProductionSeries[] {
  const { allLittersWeighs, litterProductionData } = data;
  if (chosen === everything) return allLittersWeighs;
  if (!litterProductionData) return allLittersWeighs.filter(({ doeId }) => doeId === chosen);
  // A choice without an entry, or a kit without data, adds no points, so the result can be an
  // empty list.
  const values = (litterProductionData[chosen]?.datasets ?? []).flatMap((kit) =>
    (kit.data ?? []).map(({ x, y }) => ({ x, y: chartWeight(y) })),
  );
  return values.length ? [{ values, color: randomColor(), doeId: chosen }] : [];
}
