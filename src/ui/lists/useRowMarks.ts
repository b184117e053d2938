import { useState } from 'react';

import type { Identified, RowId } from '#/core/mergePage';

const none: ReadonlySet<RowId> = new Set();

/**
 * The rows that the user has marked to do something with them together. A row that leaves the list loses its mark.
 * All rows do when `edition` changes, which counts how often the list was loaded anew.
 */
export function useRowMarks<Row extends Identified>(rows: readonly Row[], edition = 0) {
  const [ids, setIds] = useState(none);
  const [lastEdition, setLastEdition] = useState(edition);
  if (edition !== lastEdition) {
    setLastEdition(edition);
    setIds(none);
  }
  const marked = ids.size ? rows.filter(({ id }) => ids.has(id)) : [];
  if (marked.length < ids.size) setIds(new Set(marked.map(({ id }) => id)));

  return {
    /** In the order of the list. */
    marked,
    isMarking: marked.length > 0,
    isMarked: ({ id }: Identified) => ids.has(id),
    toggle: ({ id }: Identified) =>
      setIds((before) => {
        const after = new Set(before);
        if (!after.delete(id)) after.add(id);
        return after;
      }),
    clear: () => setIds(none),
  };
}
