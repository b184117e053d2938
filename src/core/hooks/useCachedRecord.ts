import { useState } from 'react';

import type { Question } from './Question';
import { noRecord, RecordLoader, type RecordSource } from './RecordLoader';
import { useLoader } from './useLoader';

/**
 * A record as the device knows it, then as the server answers it. Another key (compared by its JSON text) starts anew.
 * The functions stay the same, so they can be handed to event listeners as they are.
 */
export function useCachedRecord<Key, Record, Data = Record>(
  source: RecordSource<Key, Record, Data>,
  ...[key]: Question<Key>
) {
  const [loader] = useState(() => new RecordLoader(source));
  loader.source = source;
  const { state, isStarting } = useLoader(loader, key as Key);
  const { record, runId, hasFailed, isGone } = isStarting ? noRecord : state;
  return {
    record,
    /** Nothing can be shown yet. */
    isLoading: isStarting || (runId !== null && record === null),
    /** The server's answer is still to come. */
    isAsking: isStarting || runId !== null,
    /** The last request didn't reach the server, or found it broken. */
    hasFailed,
    isGone,
    /** The server refused the record; ends with the next accepted answer. */
    isRefused: state.isRefused,
    reload: loader.reload,
    reloadIfStale: loader.reloadIfStale,
    change: loader.change,
  };
}
