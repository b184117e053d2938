import { useMemo, useState } from 'react';

type Searched = string | null | undefined;

export type SearchRule<Row> = {
  /** What the typed text is looked for in: a text of the row, or several. */
  texts: (row: Row) => Searched | Searched[];
  /** Also searches for a text of spaces alone. */
  findsBlanks?: boolean;
};

/** Finds rows on the device while the user types. */
export function useListSearch<Row>(rows: readonly Row[], { texts, findsBlanks = false }: SearchRule<Row>) {
  const [text, setText] = useState('');

  const found = useMemo(() => {
    if (!text) return rows;
    const wanted = text.toLowerCase();
    return rows.filter((row) => [texts(row)].flat().some((own) => own?.toLowerCase().includes(wanted)));
    // The texts of a row depend on the row alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [rows, text]);

  return {
    found,
    /** The text that `found` matches; empty while all rows are shown. */
    text,
    search: (typed: string) => setText(findsBlanks || typed.trim() ? typed : ''),
    cancel: () => setText(''),
  };
}
