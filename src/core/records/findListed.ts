import { type Answer, refused } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';

/** A list of which the server gives one page at a time. */
type Source<Row, Question, Data> = {
  ask: (question: Question, page: number) => Promise<Answer<Data>>;
  pageOf: (data: Data) => { data?: Row[]; last_page?: number } | null | undefined;
};

const gone = refused(410, 'This record no longer exists.');

/**
 * Finds the newest state of a record that the server gives only in lists. It asks one question after the other, page by
 * page, until the record is found, so the narrowest question comes first.
 */
export async function findListed<Row extends { id: unknown }, Question, Data>(
  wanted: Row['id'] | ((row: Row) => boolean),
  { ask, pageOf }: Source<Row, Question, Data>,
  questions: readonly Question[],
): Promise<Answer<Row>> {
  const isIt =
    typeof wanted === 'function' ? (wanted as (row: Row) => boolean) : ({ id }: Row) => id === wanted;
  for (const question of questions) {
    for (let page = 1, last = 1; page <= last; page += 1) {
      const answer = await ask(question, page);
      const rows = answer.data && pageOf(answer.data);
      if (isRefused(answer) || !rows?.data) return { ...answer, ok: false, data: answer.data as Row | null };
      const row = rows.data.find(isIt);
      if (row) return { ...answer, data: row };
      last = rows.last_page ?? 1;
    }
  }
  return gone;
}
