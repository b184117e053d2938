/**
 * A weight or a dose is a measure: it is small, and a comma in it stands for the point. Of grams there are many, so
 * "1,200" may be either.
 */
export type FigureKind = 'money' | 'measure' | 'grams' | 'count';

const plain = /^(?<whole>\d*)(?:[.,](?<decimals>\d*))?$/;
/** With one mark or blank between all thousands, and only another one before the decimals. */
const grouped = /^(?<whole>[1-9]\d{0,2}([ .,])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](?<decimals>\d*))?$/;

/**
 * A figure as it was typed, in the form that every reader takes: "1250.00". The empty text for none, and null for what
 * is no number, or may be more than one.
 */
export function readFigure(typed: number | string | null | undefined, kind: FigureKind): string | null {
  const text = String(typed ?? '').trim();
  if (!text) return '';
  const minus = kind === 'money' && /^[-−]/.test(text) ? '-' : '';
  const digits = text.slice(minus.length).replace(/\s/g, ' ');
  // "1,200" fits both. A number that a record holds was never typed, and its point is one.
  const [asPlain, asGrouped] = [plain.exec(digits), typeof typed === 'number' ? null : grouped.exec(digits)];
  if (kind === 'grams' && asPlain && asGrouped) return null;
  const { whole = '', decimals = '' } =
    (kind === 'measure' ? (asPlain ?? asGrouped) : (asGrouped ?? asPlain))?.groups ?? {};
  if (!(whole || decimals) || (decimals && kind === 'count')) return null;
  return `${minus}${whole.replace(/\D/g, '') || '0'}${decimals && `.${decimals}`}`;
}
