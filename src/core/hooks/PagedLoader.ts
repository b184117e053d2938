import { mergePage, type Identified, type RowId } from '#/core/mergePage';
import type { Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { isRefused } from '#/core/requests/refusal';
import { Loader } from './Loader';
import {
  noRows,
  pagedRows,
  withChangedRow,
  withoutRow,
  type PagedRows,
  type PagedRowsEvent,
  type Reason,
} from './pagedRows';

/** One page as the server answers it. Without rows, it refused. */
type PageAnswer<Row> = { data?: Row[]; current_page?: number; last_page?: number };

/** The device's copy of a list. */
export type ListCopy<Row, Data> = {
  /** The rows, with what the answer said beside them where the list shows that. */
  read: () => Promise<Row[] | { rows: Row[]; data: Data } | null>;
  write: (rows: Row[], data: Data | null) => unknown;
};

/** Where a paged list gets its rows. The question holds all that they depend on: tab, filter, search, order. */
export type PagedSource<Row, Question, Data> = {
  pageSize: number;
  ask: (question: Question, page: number) => Promise<Answer<Data>>;
  pageOf: (data: Data) => PageAnswer<Row> | null | undefined;
  /** The copy for a question. Give none for what isn't worth one, such as searches. */
  copyOf?: (question: Question) => ListCopy<Row, Data> | null;
  /** Set to false, this list waits for the server, and shows the copy only when that can't be reached. */
  showsCopy?: boolean;
  /** Tells the user, where the list itself doesn't show that the server refused. */
  onRefused?: (answer: Answer<Data>) => void;
  /** How many screens before its end the list asks for more. */
  endThreshold?: number;
};

let lastRun = 0;

/** Loads a paged list: shows the copy, asks, shows the answer and keeps it, each bound to its own question. */
export class PagedLoader<Row extends Identified, Question, Data> extends Loader<
  PagedRows<Row, Data>,
  Question
> {
  state: PagedRows<Row, Data> = noRows;
  private copying: Promise<void> = Promise.resolve();
  private inSight: ReadonlySet<RowId> = new Set();
  /** The pages that are older than the last reload. */
  private outdated = new Set<number>();

  constructor(public source: PagedSource<Row, Question, Data>) {
    super();
  }

  start = (name: string, question: Question) => {
    this.asked = { name, question };
    void this.load('start', 1);
  };

  /**
   * Asks again for what is shown, and the user keeps their place: the page in sight comes at once, the others when
   * they come into sight.
   */
  reload = () => this.repeat('reload');

  /** Asks for the first page, for a list that the user pulled down. */
  refresh = () => void this.load('refresh', 1);

  /** Tells which rows are in sight. */
  look = (ids: readonly RowId[]) => {
    this.inSight = new Set(ids);
    this.catchUp();
  };

  /** Asks for the next page, or again for the one that failed. Does nothing while a request runs. */
  more = () => {
    if (this.state.hasMore && !this.state.run) void this.load('more', this.state.page + 1);
  };

  /** Takes a record out of the list and of its copy. */
  takeOut = (id: RowId) => {
    this.apply({ type: 'takenOut', id });
    this.changeCopy((rows) => withoutRow(rows, id));
  };

  /** Changes members of a record in the list and in its copy. */
  change = (id: RowId, members: Partial<Row>) => {
    this.apply({ type: 'changed', id, members });
    this.changeCopy((rows) => withChangedRow(rows, id, members));
  };

  protected askAgain() {
    this.repeat('update');
  }

  private repeat(reason: 'reload' | 'update') {
    this.noteRequest();
    for (let page = 1; page <= this.state.page; page++) this.outdated.add(page);
    void this.load(reason, this.outdatedInSight() ?? 1);
  }

  private catchUp() {
    const page = this.state.run || this.state.hasFailed ? undefined : this.outdatedInSight();
    if (page) void this.load('update', page);
  }

  private outdatedInSight() {
    const { rows, page } = this.state;
    const pages = rows.flatMap(({ id }, index) =>
      this.inSight.has(id) ? Math.floor(index / this.source.pageSize) + 1 : [],
    );
    // The last page as well, and the one with the last row: the next one must follow without a gap.
    const end = Math.floor(rows.length / this.source.pageSize) + 1;
    return [...pages, page, end].find((one) => this.outdated.has(one));
  }

  private async load(reason: Reason, page: number): Promise<void> {
    if (!this.asked) return;
    if (reason === 'start' || reason === 'refresh') this.noteRequest();
    if (reason === 'start' || reason === 'refresh') this.outdated.clear();
    this.outdated.delete(page);
    const { source } = this;
    const { question } = this.asked;
    const copy = source.copyOf?.(question) ?? null;
    const runId = ++lastRun;
    this.apply({ type: 'asked', run: { id: runId, reason, page } });
    const wantsCopy = source.showsCopy !== false && (reason === 'more' || this.state.page === 0);
    const showCopy = async () => copy !== null && this.showCopy(copy, runId);
    const showing = wantsCopy ? showCopy() : undefined;
    const fail = async () => {
      if (!this.state.page) await showCopy();
      this.apply({ type: 'failed', runId });
    };
    try {
      // Offline, a long copy is read page by page without a message at each of them.
      if (
        reason === 'more' &&
        (await NetworkStatus.isConnected()) === false &&
        (await (showing ?? showCopy()))
      ) {
        return fail();
      }
      const answer = await source.ask(question, page);
      const { data } = answer;
      if (data === null || answer.status >= 500) return fail();
      const pageAnswer = isRefused(answer) ? null : source.pageOf(data);
      const rows = pageAnswer?.data;
      if (!rows) {
        if (this.state.run?.id === runId) source.onRefused?.(answer);
        return this.apply({ type: 'refused', runId });
      }
      const isLast = page >= (pageAnswer.last_page ?? 1);
      const first = source.pageSize * (page - 1);
      const before = this.state.rows.slice(first, first + source.pageSize);
      // Rows that came or went have moved others across the end of this page, to or from those below.
      const hasMoved =
        before.length !== rows.length || before.some(({ id }, index) => id !== rows[index]?.id);
      if (hasMoved && this.state.run?.id === runId)
        for (let below = page + 1; below <= this.state.page; below++) this.outdated.add(below);
      this.apply({ type: 'answered', runId, rows, isLast, data });
      if (copy) {
        const place = { page, pageSize: source.pageSize, isLast };
        this.mergeCopy(copy, (stored) => mergePage(stored ?? [], rows, place), data);
      }
      this.catchUp();
    } catch {
      // The user has been told by the client.
      await fail();
    }
  }

  private async showCopy(copy: ListCopy<Row, Data>, runId: number): Promise<boolean> {
    const { rows, data } = await readCopy(copy);
    const before = this.state.page;
    if (rows) this.apply({ type: 'copied', runId, rows, data });
    return this.state.page > before;
  }

  private changeCopy(change: (rows: readonly Row[]) => Row[]) {
    const copy = this.asked && this.source.copyOf?.(this.asked.question);
    if (copy) this.mergeCopy(copy, (rows) => rows && change(rows), this.state.data);
  }

  /** One read-change-write at a time, so that no change of the copy is lost. */
  private mergeCopy(
    copy: ListCopy<Row, Data>,
    change: (rows: readonly Row[] | null) => Row[] | null,
    data: Data | null,
  ) {
    this.copying = this.copying.then(async () => {
      const rows = change((await readCopy(copy)).rows);
      if (rows) copy.write(rows, data);
    });
  }

  private apply(event: PagedRowsEvent<Row, Data>) {
    const state = pagedRows(this.state, event, this.source.pageSize);
    if (state !== this.state) this.show(state);
  }
}

async function readCopy<Row, Data>(copy: ListCopy<Row, Data>) {
  // A copy that can't be read is no copy.
  const stored = await copy.read().catch(() => null);
  return Array.isArray(stored) ? { rows: stored, data: null } : (stored ?? { rows: null, data: null });
}
