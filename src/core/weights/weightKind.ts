import type { FigureKind } from '#/core/figures/readFigure';
import type { WeightUnit } from './weightUnits';

/** How a weight is read that was typed in this unit. */
export const weightKind = (unit: WeightUnit): FigureKind => (unit === 'Grams' ? 'grams' : 'measure');
