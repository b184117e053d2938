import { readFigure, type FigureKind } from './readFigure';

const examples = {
  money: 'Write it like 1250.50.',
  measure: 'Write it like 2.5.',
  grams: 'Write it like 1250.',
  count: 'It is a whole number.',
};

/** Why a typed figure can't be read; undefined if it can, or if the field is empty. */
export function figureError(typed: number | string | null | undefined, kind: FigureKind): string | undefined {
  if (readFigure(typed, kind) !== null) return undefined;
  // The fields for pounds and ounces give NaN together if one of them can't be read: its text isn't known here.
  const what = typeof typed === 'number' ? 'A weight' : `“${typed}”`;
  return `${what} can't be read as a number. ${examples[kind]}`;
}
