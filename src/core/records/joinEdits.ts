import { applyEdit } from './applyEdit';
import type { Edit } from './Edit';

/**
 * Joins two edits into one. An entry that was changed and changed back still counts as touched, because the server may
 * have received the first change.
 */
export const joinEdits = <Entries extends object>(
  older: Edit<Entries>,
  newer: Edit<Entries>,
): Edit<Entries> => ({
  from: applyEdit({ ...newer.from, ...older.from }, { from: newer.to, to: newer.from }),
  to: applyEdit(older.to, newer),
});
