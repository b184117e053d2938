import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { Loader } from './Loader';
import { useWake } from './useWake';

/**
 * What the loader has for the question. Another one, compared by its JSON text, starts it anew, and it asks again when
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
  useWake(loader.reloadOutdated);
  return { state, isStarting: !loader.answers(name) };
}
