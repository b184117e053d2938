import type { KitWeights } from '#/api/reports/ProfileStatistics';

/** An age in days, and the weight at that age in the unit that is shown. */
export type ProductionPoint = { x: number; y: number; litterId?: number; litterName?: string };

/** One line of a chart. */
export type ProductionSeries = {
  values: ProductionPoint[];
  color: string;
  /** The choice that shows this line alone. */
  doeId?: number | string;
  label?: string;
};

/** What a chart can be narrowed to: a doe, or a litter. */
export type ProductionDoe = { id: number | string; name?: string; litter?: string; color?: string };

export type ProductionChartData = {
  allLittersWeighs: ProductionSeries[];
  selectedDoes: ProductionDoe[];
  /** By the id of a choice: the kits that it shows in place of its line. */
  litterProductionData?: Record<string, KitWeights>;
};
