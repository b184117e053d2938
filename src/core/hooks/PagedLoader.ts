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

/** One page of the server's answer. A page without rows is a refusal. */
type PageAnswer<Row> = { data?: Row[]; current_page?: number; last_page?: number };

/** The device's copy of a list. */
export type ListCopy<Row, Data> = {
  /** The rows. Where the list also shows other parts of the answer, such as a total, those come as `data`. */
  read: () => Promise<Row[] | { rows: Row[]; data: Data } | null>;
  write: (rows: Row[], data: Data | null) => unknown;
};

/** Where a paged list gets its rows. The question holds all that they depend on: tab, filter, search, order. */
export type PagedSource<Row, Question, Data> = {
  /** Left out where the server decides. Then the length of its first page is taken. */
  pageSize?: number;
  ask: (question: Question, page: number) => Promise<Answer<Data>>;
  pageOf: (data: Data) => PageAnswer<Row> | null | undefined;
  /** The copy for a question. Give none for what isn't worth one, such as searches. */
  copyOf?: (question: Question) => ListCopy<Row, Data> | null;
  /** Set to false, this list waits for the server, and shows the copy only when no answer comes, or not soon. */
  showsCopy?: boolean;
  /** Tells the user, where the list itself doesn't show that the server refused. */
  onRefused?: (answer: Answer<Data>) => void;
  /** How many screens before its end the list asks for more. */
  endThreshold?: number;
};

/** Milliseconds after which a list with `showsCopy: false` shows the copy, if there is no answer yet. */
const patience = 3000;

/**
 * Loads a paged list: shows the device's copy, asks the server, then shows and stores the answer. An answer to an
 * earlier question is stored for that question, and not shown.
 */
export class PagedLoader<Row extends Identified, Question, Data> extends Loader<
  PagedRows<Row, Data>,
  Question
> {
  state: PagedRows<Row, Data> = noRows;
  private copying: Promise<void> = Promise.resolve();
  private inSight: ReadonlySet<RowId> = new Set();
  /** The pages that the server has to be asked for again, once they are in sight. */
  private outdated = new Set<number>();
  /**
   * A row was taken out, so the rows below it have moved up. The server has moved one from the next page to the last
   * one shown here, and it is still missing.
   */
  private isShort = false;
  /** The end of the list is in sight, and the next page isn't there yet. The screen reports this only once. */
  private wantsMore = false;
  private pageSize: number;

  constructor(public source: PagedSource<Row, Question, Data>) {
    super();
    this.pageSize = source.pageSize ?? Number.MAX_SAFE_INTEGER;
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

  /** Asks for the next page, or again for the one that failed: at once, or after the request that runs. */
  more = () => {
    const { hasMore, run, page } = this.state;
    this.wantsMore = true;
    if (hasMore && !run) void this.load('more', page + 1);
  };

  /** Takes a record out of the list and of its copy. */
  takeOut = (id: RowId) => {
    this.overtakeRun();
    this.isShort = true;
    this.apply({ type: 'takenOut', id });
    this.changeCopy((rows) => withoutRow(rows, id));
  };

  /** Changes members of a record in the list and in its copy. */
  change = (id: RowId, members: Partial<Row>) => {
    this.overtakeRun();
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
    const { run, hasFailed, isRefused } = this.state;
    if (run || hasFailed || isRefused) return;
    const page = this.outdatedInSight();
    if (page) void this.load('update', page);
    else if (this.wantsMore) this.more();
  }

  private outdatedInSight() {
    const { rows, page } = this.state;
    const pages = rows.flatMap(({ id }, index) =>
      this.inSight.has(id) ? Math.floor(index / this.pageSize) + 1 : [],
    );
    // The last page as well, and the one with the last row: the next one must follow without a gap.
    const end = Math.min(page, Math.floor(rows.length / this.pageSize) + 1);
    return [...pages, page, end].find((one) => this.outdated.has(one));
  }

  private async load(reason: Reason, page: number): Promise<void> {
    if (!this.asked) return;
    if (reason === 'start' || reason === 'refresh') this.noteRequest();
    if (reason === 'start') {
      this.outdated.clear();
      this.wantsMore = false;
    }
    const { source } = this;
    const { name, question } = this.asked;
    const copy = source.copyOf?.(question) ?? null;
    const runId = this.beginRun(name);
    this.apply({ type: 'asked', run: { id: runId, reason, page } });
    const wantsCopy = source.showsCopy !== false && (reason === 'more' || this.state.page === 0);
    const showCopy = async () => copy !== null && this.showCopy(copy, runId);
    const showing = wantsCopy ? showCopy() : undefined;
    if (source.showsCopy === false) setTimeout(() => void (this.state.page || showCopy()), patience);
    const fail = async () => {
      if (!this.state.page) await showCopy();
      this.apply({ type: 'failed', runId });
    };
    try {
      // Offline, the next page comes from the copy. A request would only show the message about the network again.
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
      const isShown = this.state.run?.id === runId;
      if (this.isOvertaken(name, runId))
        return isShown ? this.load(reason === 'start' ? 'reload' : reason, page) : undefined;
      const isLast = page >= (pageAnswer.last_page ?? 1);
      if (!source.pageSize && page === 1 && !isLast) this.pageSize = rows.length;
      const { pageSize } = this;
      if (isShown) this.follow(reason, page, rows);
      // The next page of an earlier search says nothing about the end of this list.
      if (isShown && reason === 'more') this.wantsMore = false;
      this.apply({ type: 'answered', runId, rows, isLast, data });
      if (copy) {
        const place = { page, pageSize, isLast };
        this.mergeCopy(copy, (stored) => mergePage(stored ?? [], rows, place), data);
      }
      this.catchUp();
    } catch {
      // The HTTP client has told the user.
      await fail();
    }
  }

  /** Marks other pages as outdated, if the new rows of this page show that rows have moved. */
  private follow(reason: Reason, page: number, rows: readonly Row[]) {
    this.outdated.delete(page);
    const known = this.state.rows;
    const first = this.pageSize * (page - 1);
    const before = known.slice(first, first + this.pageSize);
    // Rows were added or removed, so others have moved between this page and those below.
    if (before.length !== rows.length || before.some(({ id }, index) => id !== rows[index]?.id))
      for (let below = page + 1; below <= this.state.page; below++) this.outdated.add(below);
    // Rows that were added above push known rows onto this page. A removed row leaves a gap before it.
    const shown = new Set(known.slice(0, first).map(({ id }) => id));
    if (reason === 'more' && (this.isShort || rows.some(({ id }) => shown.has(id)))) {
      for (let above = 1; above < page; above++) this.outdated.add(above);
      this.isShort = false;
    }
  }

  private async showCopy(copy: ListCopy<Row, Data>, runId: number): Promise<boolean> {
    const { rows, data } = await readCopy(copy);
    const before = this.state.page;
    if (rows) this.apply({ type: 'copied', runId, rows, data });
    const { page } = this.state;
    if (page > before) this.outdated.add(page);
    return page > before;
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
    const state = pagedRows(this.state, event, this.pageSize);
    if (state !== this.state) this.show(state);
  }
}

async function readCopy<Row, Data>(copy: ListCopy<Row, Data>) {
  // A copy that can't be read is no copy.
  const stored = await copy.read().catch(() => null);
  return Array.isArray(stored) ? { rows: stored, data: null } : (stored ?? { rows: null, data: null });
}
