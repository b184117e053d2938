import { AppAlert } from '#/core/alerts';
import { figureError } from './figureError';
import type { FigureKind } from './readFigure';

/** Whether each of these figures can be read, or is missing. Otherwise the user learns which one can't. */
export function checkFigures(kind: FigureKind, ...typed: (number | string | null | undefined)[]): boolean {
  const [error] = typed.flatMap((figure) => figureError(figure, kind) ?? []);
  if (error) AppAlert.show('Failed', error);
  return !error;
}
