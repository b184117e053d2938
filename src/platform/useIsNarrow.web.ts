import { useMemo, useSyncExternalStore } from 'react';

/** Whether the window is narrower than this. To tell its exact width, a browser would have to lay out the page first. */
export function useIsNarrow(width: number): boolean {
  const query = useMemo(() => matchMedia(`(width < ${width}px)`), [width]);
  return useSyncExternalStore(
    (listener) => {
      query.addEventListener('change', listener);
      return () => query.removeEventListener('change', listener);
    },
    () => query.matches,
  );
}
