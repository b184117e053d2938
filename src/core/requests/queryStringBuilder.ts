export type QueryValue = string | number | boolean | null | readonly (string | number)[];
export type Query = Readonly<Record<string, QueryValue>>;

/**
 * "?page=1&order=name|asc": the members in their order. Only what would end or change a value is encoded;
 * the server reads blanks, bars, brackets and commas as they are. Without a query, the text is empty.
 */
export function queryStringBuilder(query?: Query): string {
  if (!query) return '';
  const pairs = Object.entries(query).map(
    ([name, value]) => `${name}=${String(value).replace(/[%&#+]/g, encodeURIComponent)}`,
  );
  return `?${pairs.join('&')}`;
}
