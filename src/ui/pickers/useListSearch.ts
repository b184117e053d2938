import { useMemo, useState } from 'react';

type Searched = string | null | undefined;

export type SearchRule<Row> = {
  /** What the typed text is looked for in: a text of the row, or several. */
  texts: (row: Row) => Searched | Searched[];
  matchCase?: boolean;
  /** Blanks alone are looked for too. */
  findsBlanks?: boolean;
  /** Each text searches what the one before has left, until the search is cancelled. */
  narrows?: boolean;
};

/** Finds rows on the device while the user types. */
export function useListSearch<Row>(rows: readonly Row[], { texts, ...rule }: SearchRule<Row>) {
  const { matchCase = false, findsBlanks = false, narrows = false } = rule;
  const [typed, setTyped] = useState<readonly string[]>([]);

  const found = useMemo(() => {
    if (!typed.length) return rows;
    const cased = (text: string) => (matchCase ? text : text.toLowerCase());
    const wanted = typed.map(cased);
    return rows.filter((row) => {
      const own = [texts(row)].flat().map((text) => cased(text ?? ''));
      return wanted.every((text) => own.some((one) => one.includes(text)));
    });
    // The texts of a row depend on the row alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [rows, typed, matchCase]);

  return {
    found,
    /** Names the search: another one shows its rows from the top. */
    name: typed.join('\n'),
    search(text: string) {
      if (findsBlanks ? text : text.trim()) setTyped((before) => (narrows ? [...before, text] : [text]));
      else if (!narrows) setTyped([]);
    },
    cancel: () => setTyped([]),
  };
}
