import { useState } from 'react';

import type { Identified } from '#/core/mergePage';
import { PagedLoader, type PagedSource } from './PagedLoader';
import type { Question } from './Question';
import { noRows } from './pagedRows';
import { useLoader } from './useLoader';

/**
 * The rows of a paged list, and everything that a screen does with them. Another question (compared by its JSON text)
 * starts the list anew. The functions stay the same, so they can be handed to event listeners as they are.
 */
export function usePagedList<Row extends Identified, Asked, Data>(
  source: PagedSource<Row, Asked, Data>,
  ...[question]: Question<Asked>
) {
  const [loader] = useState(() => new PagedLoader(source));
  loader.source = source;
  const { state, isStarting } = useLoader(loader, question as Asked);
  const { rows, page, hasMore, run, hasFailed, data } = isStarting ? noRows : state;
  return {
    rows,
    /** The latest accepted answer, for what it says beside its rows. */
    data,
    /** Grows when the list is loaded anew, not when it only keeps up with the server. */
    edition: state.edition,
    hasMore,
    /** Nothing can be shown yet. */
    isLoading: isStarting || (run !== null && page === 0),
    isLoadingMore: run?.reason === 'more',
    /** The user pulled the list down, and waits. */
    isRefreshing: run?.reason === 'refresh',
    /** The last request didn't reach the server, or found it broken. */
    hasFailed,
    /** The server refused the list; ends with the next accepted answer. */
    isRefused: state.isRefused,
    endThreshold: source.endThreshold ?? 0.5,
    reload: loader.reload,
    refresh: loader.refresh,
    look: loader.look,
    reloadIfStale: loader.reloadIfStale,
    more: loader.more,
    takeOut: loader.takeOut,
    change: loader.change,
  };
}
