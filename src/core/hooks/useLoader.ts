import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { Loader } from './Loader';

/** What the loader has for the question. Another one, compared by its JSON text, starts it anew. */
export function useLoader<State, Question>(loader: Loader<State, Question>, question: Question) {
  const state = useSyncExternalStore(loader.subscribe, () => loader.state);
  const name = JSON.stringify(question) ?? '';
  const start = useEffectEvent(() => loader.start(name, question));
  useEffect(() => start(), [name]);
  return { state, isStarting: !loader.answers(name) };
}
