import { readFigure } from '#/core/figures/readFigure';
import { weightKind } from './weightKind';
import type { WeightUnit } from './weightUnits';

/** What was typed into a field for a weight, or NaN when that is nothing or unclear. */
export const typedWeight = (typed: number | string | null | undefined, unit: WeightUnit = 'Pounds') =>
  Number(readFigure(typed, weightKind(unit)) || NaN);
