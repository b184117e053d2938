import { askUser } from '#/core/askUser';
import { accepted, type Answer, refused } from '#/core/requests/Answer';
import { isProcessed } from '#/core/requests/isProcessed';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { toAccountFormat } from '#/core/requests/toAccountFormat';
import { askSettings } from '#/core/settings/askSettings';
import { sameJson } from '#/core/sameJson';
import { findListed } from './findListed';

type Creation<Body, Saved, Row, Data> = {
  send: (body: Body) => Promise<Answer<Saved>>;
  /** Asks for a page of the shortest list in which the new record would be. */
  ask: (sent: Body, page: number) => Promise<Answer<Data>>;
  pageOf: (data: Data) => { data?: Row[]; last_page?: number } | null | undefined;
  /** The members by which the record is recognised in that list. */
  entriesOf: (sent: Body) => { [Name in keyof Row]?: unknown };
  /** Whether an ID given by the user is among them. If not, an older record may look the same: the user is asked. */
  isNumbered?: (sent: Body) => boolean;
  /** The record as an accepted `send` answers it, for forms that go on with it. */
  savedOf?: (row: Row) => Saved;
  /** Updates the record with what the user has entered since. Without this, the user is told to do it. */
  correct?: (row: Row, body: Body) => Promise<Answer<unknown>>;
};

/** A request without an answer: its form, its body, and the record that it has created, once that is found. */
type Try<Body, Row> = { form?: object; sent: Body; row?: Row | undefined; isCorrecting?: boolean };

let savingForm: object | undefined;

/**
 * Records that `save` creates belong to this form. If an answer is lost, the form's next "Save" looks for its record,
 * and may correct it.
 */
export async function withSavingForm<Result>(form: object, save: () => Promise<Result>): Promise<Result> {
  savingForm = form;
  try {
    return await save();
  } finally {
    if (savingForm === form) savingForm = undefined;
  }
}

export const differs = refused(409, 'The server already has this, with other entries. Correct them there.');

/** For comparing an entry with the server's value, which may have more decimals, or be null or 0 for an empty field. */
function plain(value: unknown) {
  const text = String(toAccountFormat('', value) ?? '').trim();
  return Number(text) === 0 ? '' : Number(text) || text;
}

const isAnother = () =>
  askUser(
    'Already saved?',
    'Your last try seems to have been saved: the server has one just like it. Do you want to add another?',
    'Add another',
    'No',
  );

/**
 * Makes the request that creates a record of some kind. When the answer to a form's "Save" was lost, nobody knows whether
 * the record was made, so its next "Save" looks for it first, and so does a new form with the same entries.
 */
export function createOnce<Body extends object, Saved, Row extends { id: unknown }, Data>(
  creation: Creation<Body, Saved, Row, Data>,
) {
  const { send, ask, pageOf, entriesOf, isNumbered, savedOf, correct } = creation;

  function find(sent: Body) {
    const entries = Object.entries(entriesOf(sent)) as [keyof Row, unknown][];
    const isIt = (row: Row) => entries.every(([name, value]) => plain(value) === plain(row[name]));
    const askPage = (_: null, page: number) =>
      withRequestOptions({ isUserAction: true }, () => ask(sent, page));
    return findListed(isIt, { ask: askPage, pageOf }, [null]);
  }

  const tries = new Set<Try<Body, Row>>();

  /** The record that the last "Save" has created; null if it never arrived, or if the user wants another record. */
  async function madeBy({ sent, row, form }: Try<Body, Row>): Promise<Answer<Row> | null> {
    // The record of another form may have been deleted since, so it is looked for again.
    if (row && form && form === savingForm) return accepted(row);
    // The entries are compared in the account's formats. Not by `formatsCheck`, whose failures are silent.
    const settings = await withRequestOptions({ isUserAction: true }, askSettings);
    const found = isRefused(settings) ? (settings as Answer<never>) : await find(sent);
    if (found.status === 410) return null;
    return isRefused(found) || isNumbered?.(sent) || !(await isAnother()) ? found : null;
  }

  async function finish(row: Row, last: Try<Body, Row>, body: Body): Promise<Answer<Saved>> {
    let newest = row;
    if (last.isCorrecting || !sameJson(last.sent, body)) {
      if (!correct) return differs;
      // Set before the request: if its answer is lost, nobody knows which entries the record has.
      last.isCorrecting = true;
      const answer = await correct(row, body);
      if (isRefused(answer)) return answer as Answer<Saved>;
      newest = { ...row, ...Object(answer.data) };
    }
    tries.delete(last);
    return { status: 200, ok: true, data: savedOf?.(newest) ?? null };
  }

  return async (body: Body): Promise<Answer<Saved>> => {
    const form = savingForm;
    const own = form && [...tries].find((one) => one.form === form);
    const last = own ?? [...tries].find(({ sent }) => sameJson(sent, body));
    try {
      const made = last ? await madeBy(last) : null;
      if (!last || !made) {
        if (last) tries.delete(last);
        const next = { form, sent: body };
        tries.add(next);
        const answer = await send(body);
        if (isProcessed(answer)) tries.delete(next);
        return answer;
      }
      if (isRefused(made) || !made.data) return { ...made, ok: false, data: null };
      Object.assign(last, { form, row: made.data });
      return await finish(made.data, last, body);
    } finally {
      // Another form may have begun to save meanwhile, but what this save creates next still belongs to this form.
      savingForm = form;
    }
  };
}
