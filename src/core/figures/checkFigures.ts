import { AppAlert } from '#/core/alerts';
import { figureError } from './figureError';
import type { FigureKind } from './readFigure';

/** Whether each of these figures is readable or empty. If not, the user is told which one isn't. */
export function checkFigures(kind: FigureKind, ...typed: (number | string | null | undefined)[]): boolean {
  const [error] = typed.flatMap((figure) => figureError(figure, kind) ?? []);
  if (error) AppAlert.show('Failed', error);
  return !error;
}
