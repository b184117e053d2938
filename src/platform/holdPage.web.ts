let isLeft = false;

/** Call it before a reload that must happen: the page asks nothing about unsaved entries, and sends nothing more. */
export const leavePage = (): void => void (isLeft = true);
export const isPageLeft = () => isLeft;

/** Makes the browser ask before it closes or reloads the page, until the returned function is called. */
export function holdPage(): () => void {
  const ask = (event: Event) => !isLeft && event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** The browser asks by itself. */
export const isPageHeld = (): boolean => false;
