import type { Figure } from '#/api/reports/reports';

/** A figure to reckon with or to draw; what is no number counts as 0. */
export const toNumber = (figure: Figure | undefined) => Number.parseFloat(String(figure)) || 0;
