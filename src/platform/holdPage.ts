let held = 0;

/** Notes that there are unsaved entries, until the returned function is called. See `isPageHeld`. */
export function holdPage(): () => void {
  held += 1;
  return () => void (held -= 1);
}

/** Whether a restart would lose entries, so that the user has to be asked. */
export const isPageHeld = (): boolean => held > 0;
