import type { Edit } from './Edit';
import { layOver } from './layOver';

/**
 * One edit in the place of two. What was changed and changed back still counts as touched: the server may have had the
 * first of them.
 */
export const joinEdits = <Entries extends object>(
  older: Edit<Entries>,
  newer: Edit<Entries>,
): Edit<Entries> => ({
  from: layOver({ ...newer.from, ...older.from }, { from: newer.to, to: newer.from }),
  to: layOver(older.to, newer),
});
