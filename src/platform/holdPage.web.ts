let isLeft = false;

/** The page is about to go, whatever is in it: it asks no question, and sends nothing more. */
export const leavePage = (): void => void (isLeft = true);
export const isPageLeft = () => isLeft;

/** Has the browser ask before it closes or reloads the page, until the result is called. */
export function holdPage(): () => void {
  const ask = (event: Event) => !isLeft && event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** The browser asks by itself. */
export const isPageHeld = (): boolean => false;
