let isLeaving = false;

/** Lets the page go without a question. */
export const releasePage = (): void => void (isLeaving = true);

/** Has the browser ask before it closes or reloads the page, until the result is called. */
export function holdPage(): () => void {
  const ask = (event: Event) => !isLeaving && event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
