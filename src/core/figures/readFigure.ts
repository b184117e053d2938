/**
 * The kind decides how "1,200" is read. A "measure" is a weight or a dose: it is small, so this is 1.2. As "money" or
 * "count" it is 1200. As "grams" it could be either, so it is refused.
 */
export type FigureKind = 'money' | 'measure' | 'grams' | 'count';

const plain = /^(?<whole>\d*)(?:[.,](?<decimals>\d*))?$/;
/** The same mark or blank between all thousands, and a different mark before the decimals. */
const grouped = /^(?<whole>[1-9]\d{0,2}([ .,])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](?<decimals>\d*))?$/;

/**
 * A typed figure in the form that `Number` reads, such as "1250.00". "" for an empty field; null for what is no number,
 * or could be more than one.
 */
export function readFigure(typed: number | string | null | undefined, kind: FigureKind): string | null {
  const text = String(typed ?? '').trim();
  if (!text) return '';
  const minus = kind === 'money' && /^[-−]/.test(text) ? '-' : '';
  const digits = text.slice(minus.length).replace(/\s/g, ' ');
  // "1,200" fits both patterns. A `number` comes from a record, so its point is always a decimal point.
  const [asPlain, asGrouped] = [plain.exec(digits), typeof typed === 'number' ? null : grouped.exec(digits)];
  if (kind === 'grams' && asPlain && asGrouped) return null;
  const { whole = '', decimals = '' } =
    (kind === 'measure' ? (asPlain ?? asGrouped) : (asGrouped ?? asPlain))?.groups ?? {};
  if (!(whole || decimals) || (decimals && kind === 'count')) return null;
  return `${minus}${whole.replace(/\D/g, '') || '0'}${decimals && `.${decimals}`}`;
}
