import { sameJson } from './sameJson';

export type RowId = number | string;

/** One record of a list. */
export type Identified = { id: RowId };

/**
 * Puts a page of the server at its place in a list. Each id stays once, where it comes first, and the last page
 * ends the list. Records that have not changed stay the same objects, so that their rows needn't be drawn again.
 */
export function mergePage<Row extends Identified>(
  rows: readonly Row[],
  pageRows: readonly Row[],
  { page, pageSize, isLast }: { page: number; pageSize: number; isLast: boolean },
): Row[] {
  const start = pageSize * (page - 1);
  const end = start + pageRows.length;
  const fresh = new Map(pageRows.map((row) => [row.id, row]));
  const places = new Map(rows.map(({ id }, index) => [id, index]));
  /** The old place of the page's last known row. New rows have only pushed down what follows it, so that stays. */
  const lastKnown = pageRows.reduce((place, { id }) => places.get(id) ?? place, -1);
  const others = rows.filter((row, index) => {
    const next = fresh.get(row.id);
    if (!next) return index < start || (!isLast && (index >= end || index > lastKnown));
    if (index < start) return fresh.delete(row.id);
    if (sameJson(row, next)) fresh.set(row.id, row);
    return false;
  });
  return [...others.slice(0, start), ...fresh.values(), ...others.slice(start)];
}
