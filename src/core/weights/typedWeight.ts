import { readFigure } from '#/core/figures/readFigure';

/** What was typed into a field for a weight, or NaN when that is nothing or unclear. */
export const typedWeight = (typed: number | string | null | undefined) =>
  Number(readFigure(typed, 'measure') || NaN);
