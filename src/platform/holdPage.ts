let held = 0;

/** A phone's app isn't closed by mistake, but it can be told to start again. Holds until the result is called. */
export function holdPage(): () => void {
  held += 1;
  return () => void (held -= 1);
}

/** Whether a new start would throw entries away, and the user has to be asked. */
export const isPageHeld = (): boolean => held > 0;
