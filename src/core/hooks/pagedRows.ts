import { mergePage, type Identified, type RowId } from '#/core/mergePage';

/**
 * Why a list sends a request: "start" for its first rows, "more" for the next page, "refresh" when the user pulls it
 * down. "reload" and "update" ask again for a shown page: "reload" when a screen calls for it, "update" by itself.
 */
export type Reason = 'start' | 'more' | 'refresh' | 'reload' | 'update';

export type Run = { id: number; reason: Reason; page: number };

/** What a paged list shows, and the request that may still change it. */
export type PagedRows<Row, Data> = {
  rows: readonly Row[];
  /** How many pages the rows make up. */
  page: number;
  hasMore: boolean;
  run: Run | null;
  hasFailed: boolean;
  isRefused: boolean;
  /** What the answer says beside its rows, such as a total. */
  data: Data | null;
  /** Grows when the list is loaded anew: rows that the user has marked then lose their marks. */
  edition: number;
};

export type PagedRowsEvent<Row, Data> =
  | { type: 'asked'; run: Run }
  | { type: 'copied'; runId: number; rows: readonly Row[]; data: Data | null }
  | { type: 'answered'; runId: number; rows: readonly Row[]; isLast: boolean; data: Data }
  | { type: 'refused' | 'failed'; runId: number }
  | { type: 'takenOut'; id: RowId }
  | { type: 'changed'; id: RowId; members: Partial<Row> };

export const noRows: PagedRows<never, never> = {
  rows: [],
  page: 0,
  hasMore: false,
  run: null,
  hasFailed: false,
  isRefused: false,
  data: null,
  edition: 0,
};

/** Only the latest request changes the list: the answer to an earlier one may belong to another search or tab. */
export function pagedRows<Row extends Identified, Data>(
  state: PagedRows<Row, Data>,
  event: PagedRowsEvent<Row, Data>,
  pageSize: number,
): PagedRows<Row, Data> {
  switch (event.type) {
    case 'asked': {
      const { isRefused, edition } = state;
      const shown = event.run.reason === 'start' ? { ...noRows, isRefused, edition: edition + 1 } : state;
      return { ...shown, run: event.run, hasFailed: false };
    }
    case 'takenOut':
      return { ...state, rows: withoutRow(state.rows, event.id) };
    case 'changed':
      return { ...state, rows: withChangedRow(state.rows, event.id, event.members) };
  }
  const { run } = state;
  if (run?.id !== event.runId) return state;
  const { page, reason } = run;
  const place = { page, pageSize, isLast: true };
  switch (event.type) {
    case 'copied': {
      // A row that was taken out is missing in the copy as well, and those behind it have moved up.
      const start = Math.min(state.rows.length, pageSize * (page - 1));
      const rows = event.rows.slice(start, pageSize * page);
      if (!rows.length) return state;
      return {
        ...state,
        rows: mergePage(state.rows, rows, place),
        page,
        hasMore: event.rows.length > pageSize * page,
        data: event.data ?? state.data,
      };
    }
    case 'answered': {
      const isRepeated = reason === 'reload' || reason === 'update';
      // A reload of one page keeps the pages below it. Any other answer ends the list with the page that was asked
      // for.
      const isFollowed = isRepeated && page < state.page && !event.isLast;
      return {
        ...state,
        rows: mergePage(state.rows, event.rows, { ...place, isLast: !isFollowed }),
        ...(!isFollowed && { page, hasMore: !event.isLast }),
        run: null,
        isRefused: false,
        data: event.data,
        // An answer that only replaces the copy keeps the edition, so that marked rows stay marked.
        edition: reason === 'reload' || reason === 'refresh' ? state.edition + 1 : state.edition,
      };
    }
    case 'refused':
      return { ...state, run: null, isRefused: true };
    case 'failed':
      return { ...state, run: null, hasFailed: true, hasMore: state.hasMore || reason === 'more' };
  }
}

export function withoutRow<Row extends Identified>(rows: readonly Row[], id: RowId): Row[] {
  return rows.filter((row) => row.id !== id);
}

export function withChangedRow<Row extends Identified>(
  rows: readonly Row[],
  id: RowId,
  members: Partial<Row>,
): Row[] {
  return rows.map((row) => (row.id === id ? { ...row, ...members } : row));
}
