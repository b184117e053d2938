import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { Loader } from './Loader';
import { useOnInvalidate } from './useOnInvalidate';

/**
 * Runs a loader for a question. It starts anew with another question (compared by its JSON text), and loads again when
 * the network is back.
 */
export function useLoader<State extends { hasFailed: boolean }, Question>(
  loader: Loader<State, Question>,
  question: Question,
) {
  const state = useSyncExternalStore(loader.subscribe, () => loader.state);
  const name = JSON.stringify(question) ?? '';
  const start = useEffectEvent(() => loader.start(name, question));
  useEffect(() => start(), [name]);
  useOnInvalidate(loader.reloadIfStale);
  return { state, isStarting: !loader.answers(name) };
}
