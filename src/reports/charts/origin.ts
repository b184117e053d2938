import type { ProductionSeries } from './ProductionChartData';

/** Stands where a line is missing. */
export const origin: ProductionSeries = { values: [{ x: 0, y: 0 }], color: 'black' };
