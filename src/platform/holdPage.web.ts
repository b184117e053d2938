/** Has the browser ask before it closes or reloads the page, until the result is called. */
export function holdPage(): () => void {
  const ask = (event: Event) => event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
