import { number, text } from './values';

export type Page<T> = { data: T[]; current_page: number; last_page: number; total: number; per_page: number };

/** The page that the query asks for; `perPage` "all" brings everything at once. */
export function pageOf<T>(rows: T[], query: URLSearchParams, usual = 10): Page<T> {
  const asked = query.get('perPage');
  const perPage = asked === 'all' ? Math.max(rows.length, 1) : number(asked) || usual;
  const current = Math.max(1, Math.floor(number(query.get('page'))) || 1);
  return {
    data: rows.slice((current - 1) * perPage, current * perPage),
    current_page: current,
    last_page: Math.max(1, Math.ceil(rows.length / perPage)),
    total: rows.length,
    per_page: perPage,
  };
}

const collator = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** Sorts by "field|asc" or "field|desc". Rows without a value come last, equal rows keep their order. */
export function sorted<T extends object>(rows: Iterable<T>, order: string | null): T[] {
  const [field = '', direction] = (order ?? '').split('|');
  const turn = direction === 'desc' ? -1 : 1;
  const value = (row: T) => (row as Record<string, unknown>)[field];
  return [...rows].sort((a, b) => {
    const [first, second] = [value(a), value(b)];
    // As texts, 9.5 would come before 9.25.
    if (typeof first === 'number' && typeof second === 'number') return turn * (first - second);
    const [left, right] = [text(first), text(second)];
    if (!left || !right) return left ? -1 : right ? 1 : 0;
    return turn * collator.compare(left, right);
  });
}

export const contains = (value: unknown, part: string) =>
  text(value).toLowerCase().includes(part.trim().toLowerCase());

/** Whether one of the values holds the searched text; an empty search finds everything. */
export const finds = (search: string | null, ...values: unknown[]) =>
  !search?.trim() || values.some((value) => contains(value, search));

export const within = (day: string | null, from: string | null, to: string | null) =>
  (!from && !to) || (!!day && (!from || day >= from) && (!to || day <= to));
