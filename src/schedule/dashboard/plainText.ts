/**
 * Reduces an HTML fragment to one line of text. Tags go before entities are decoded, so a decoded
 * "<" isn't taken for the start of a tag.
 */
const signs: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  deg: '°',
};

function signOf(entity: string, name: string): string {
  if (!name.startsWith('#')) return signs[name] ?? entity;
  const code = /^#x/i.test(name) ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
  // String.fromCodePoint throws above 0x10ffff, so an entity such as &#99999999; stays as written.
  return code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

/** What a reader sees of an HTML fragment, in one paragraph. */
export function plainText(html: string): string {
  return html
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(#x[\da-f]+|#\d+|\w+);/gi, signOf)
    .replace(/\s+/g, ' ')
    .trim();
}
