import { readFigure, type FigureKind } from './readFigure';

const examples = {
  money: 'Write it like 1250.50.',
  measure: 'Write it like 2.5.',
  grams: 'Write it like 1250.',
  count: 'It is a whole number.',
};

/** Why a figure can't be taken as it was typed; nothing for a clear one, or for none. */
export function figureError(typed: number | string | null | undefined, kind: FigureKind): string | undefined {
  if (readFigure(typed, kind) !== null) return undefined;
  // Pounds and ounces are no number any more when one of their two fields can't be read.
  const what = typeof typed === 'number' ? 'A weight' : `“${typed}”`;
  return `${what} can't be read as a number. ${examples[kind]}`;
}
