import { AppAlert } from '#/core/alerts';
import { readFigure, type FigureKind } from './readFigure';

const examples = {
  money: 'Write it like 1250.50.',
  measure: 'Write it like 2.5.',
  count: 'It is a whole number.',
};

/** Whether each of these figures can be read, or is missing. Otherwise the user learns which one can't. */
export function checkFigures(kind: FigureKind, ...typed: (number | string | null | undefined)[]): boolean {
  const unclear = typed.find((figure) => readFigure(figure, kind) === null);
  if (unclear === undefined) return true;
  // Pounds and ounces are no number any more when one of their two fields can't be read.
  const what = typeof unclear === 'number' ? 'A weight' : `“${unclear}”`;
  AppAlert.show('Failed', `${what} can't be read as a number. ${examples[kind]}`);
  return false;
}
