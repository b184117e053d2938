/*
 * Turns does with their litters into the lines and the legend of the production chart, for one
 * period. Litters become points through pointsOf, those without points are dropped, and the rest
 * add a line each. A doe is listed once, under her first litter that has a line.
 */
import type { LitterGrowthCurve, ProductionReportDoe } from '#/api/reports/reports';
import { chartWeight } from '#/reports/charts/chartWeight';
import { origin } from '#/reports/charts/origin';
import type { ProductionChartData, ProductionPoint } from '#/reports/charts/ProductionChartData';
import { randomColor } from '#/reports/charts/randomColor';
import type { TimePeriod } from './PeriodTabs';

/**
 * Pairs weights and ages by index. Either list missing or empty gives no points, and a weight
 * beyond the end of the ages is dropped like one whose age is null or negative.
 */
function pointsOf(curve: LitterGrowthCurve | undefined): Pick<ProductionPoint, 'x' | 'y'>[] {
  const { datesMax, weightSum } = curve ?? {};
  if (!datesMax?.length || !weightSum?.length) return [];
  // A weight without an age has no place in the chart.
  return weightSum.flatMap((weight, index) => {
    const age = datesMax[index];
    return typeof age === 'number' && age >= 0 ? { x: age, y: chartWeight(weight) } : [];
  });
}

/** One line for each litter with weights, and the does they belong to. */
export function prepareProduction(
  does: readonly ProductionReportDoe[],
  period: TimePeriod,
): ProductionChartData {
  const data: ProductionChartData = { allLittersWeighs: [], selectedDoes: [] };
  for (const { id, name, litters } of does) {
    // A doe without litters still adds an entry with id 0 and the origin point, unlike a doe whose
    // litters merely lack points in this period.
    if (!litters?.length) {
      data.selectedDoes.push({ id: 0 });
      data.allLittersWeighs.push(origin);
      continue;
    }
    // The colour is drawn once here, because the doe's entry and her first line must share it.
    const lines = litters.flatMap((litter) => {
      const points = pointsOf(litter.production?.[period]);
      return points.length ? { litter, points, color: randomColor() } : [];
    });
    const [first] = lines;
    if (first) {
      const litter = `Litter ${first.litter.given_id}`;
      data.selectedDoes.push({ id, name, litter, color: first.color });
    }
    for (const { litter, points, color } of lines) {
      const values = points.map((point) => ({
        ...point,
        litterId: litter.id,
        litterName: litter.given_id,
      }));
      data.allLittersWeighs.push({ values, color, label: name, doeId: id });
    }
  }
  return data;
}
