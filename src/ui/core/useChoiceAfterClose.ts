import { useRef } from 'react';

/**
 * For a window of choices: the chosen one runs when the window has gone, because it may open another window. Give
 * `afterClose` to the window.
 */
export function useChoiceAfterClose(close: () => void) {
  const chosen = useRef<() => void>(undefined);
  return {
    choose(run?: () => void) {
      chosen.current = run;
      close();
    },
    afterClose() {
      const run = chosen.current;
      chosen.current = undefined;
      run?.();
    },
  };
}
